import { SocialButton } from '../SocialButton';
import {
  CancelReasonDialog,
  ConformationBottomsheet,
  CustomBottomSheet,
  docUploadCount,
  ListSelectionScreen,
  ShowDataUploading,
} from '.';

const lines = Array.from({ length: 40 }, (_, index) => <p key={String(index)}>Line {index + 1}</p>);

export const sheets = {
  ConformationBottomsheet: () => (
    <ConformationBottomsheet
      title="Payment"
      message="Are you sure you want cancel this payment ?"
      leftText="Cancel"
      rightText="Continue"
    />
  ),
  CancelReasonDialog: () => <CancelReasonDialog onSubmit={() => {}} />,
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
      <SocialButton
        text="A height of 250"
        onClick={() => void CustomBottomSheet.show(<p style={{ padding: 20 }}>Anything</p>, 250)}
      />
      <SocialButton
        text="A long content"
        onClick={() => void CustomBottomSheet.showBottomSheet(<div style={{ padding: '0 20px' }}>{lines}</div>)}
      />
      <SocialButton text="The formats of a survey" onClick={() => void CustomBottomSheet.showSurveyFormatInfo()} />
      <SocialButton
        text="A note on surveys"
        onClick={() =>
          void CustomBottomSheet.showSurveyRatingDialog(
            'Dropdown Values',
            'You can add at least 3 dropdown values and maximum up to 10 values.',
          )
        }
      />
    </>
  ),
};
