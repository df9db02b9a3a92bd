/*
 * Samples of the question sheet, whose answers have no actions, and of the selection page, whose
 * long last text shows how a row copes with it.
 */
import { ConformationBottomsheet, ListSelectionScreen } from '.';

export const sheets = {
  ConformationBottomsheet: () => (
    <ConformationBottomsheet
      title="Payment"
      message="Are you sure you want cancel this payment ?"
      leftText="Cancel"
      rightText="Continue"
    />
  ),
};

export const pages = {
  ListSelectionScreen: () => (
    <ListSelectionScreen
      texts={['Textiles', 'Food', 'Health', 'Repairs of household machines, bicycles and everything else with a motor']}
      onSelect={() => {}}
    />
  ),
};
