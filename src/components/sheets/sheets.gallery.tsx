import { SocialButton } from '../SocialButton';
import {
  CancelReasonDialog,
  ConformationBottomsheet,
  CustomBottomSheet,
  docUploadCount,
  ListSelectionScreen,
  ShowDataUploading,
} from '.';

export const sheets = {
  ConformationBottomsheet: () => (
    <ConformationBottomsheet
      title="Payment"
      message="Are you sure you want cancel this payment ?"
      leftText="Cancel"
      rightText="Continue"
    />
  ),
  CancelReasonDialog: () => (
    <CancelReasonDialog onSubmit={() => {}}>Rohan Mehta will not join the group.</CancelReasonDialog>
  ),
  ShowDataUploading: () => {
    docUploadCount.set('2/5');
    return <ShowDataUploading />;
  },
};

export const pages = {
  ListSelectionScreen: () => (
    <ListSelectionScreen
      texts={['Textiles', 'Food', 'Health', 'Repairs of household machines, bicycles and everything else with a motor']}
      onSelect={() => {}}
    />
  ),
};

export const gallery = {
  CustomBottomSheet: () => (
    <>
      <SocialButton text="The formats of a survey" onClick={() => CustomBottomSheet.showSurveyFormatInfo()} />
      <SocialButton
        text="A note on surveys"
        onClick={() =>
          CustomBottomSheet.showSurveyRatingDialog(
            'Dropdown Values',
            'You can add at least 3 dropdown values and maximum up to 10 values.',
          )
        }
      />
    </>
  ),
};
