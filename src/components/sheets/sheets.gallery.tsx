import { rootStack } from '../../navigation/PageStack';
import { showSheet } from '../../navigation/RouteGenerator';
import { SocialButton } from '../SocialButton';
import {
  Bottomsheet,
  CancelReasonDialog,
  ConformationBottomsheet,
  CustomBottomSheet,
  docUploadCount,
  ListSelectionScreen,
  ShowDataUploading,
} from '.';

const lines = Array.from({ length: 40 }, (_, index) => <p key={String(index)}>Line {index + 1}</p>);

export const gallery = {
  ConformationBottomsheet: () => (
    <div data-sheet>
      <ConformationBottomsheet
        title="Payment"
        message="Are you sure you want cancel this payment ?"
        leftText="Cancel"
        rightText="Continue"
      />
    </div>
  ),
  CancelReasonDialog: () => (
    <div data-sheet>
      <CancelReasonDialog onSubmit={() => {}} />
    </div>
  ),
  ShowDataUploading: () => {
    docUploadCount.set('2/5');
    return (
      <div data-sheet>
        <ShowDataUploading />
      </div>
    );
  },
  'Open one': () => (
    <>
      <SocialButton
        text="ListSelectionScreen"
        onClick={() =>
          rootStack.open('page', <ListSelectionScreen texts={['Textiles', 'Food', 'Health']} onSelect={() => {}} />)
        }
      />
      <SocialButton
        text="CancelReasonDialog"
        onClick={() => {
          const close = showSheet(<CancelReasonDialog onSubmit={() => close()} />, { dismissible: false });
        }}
      />
      <SocialButton text="CustomBottomSheet.show" onClick={() => void CustomBottomSheet.show('Anything', 250)} />
      <SocialButton
        text="showBottomSheet, long"
        onClick={() => void CustomBottomSheet.showBottomSheet(<div style={{ padding: '0 20px' }}>{lines}</div>)}
      />
      <SocialButton text="showSurveyFormatInfo" onClick={() => void CustomBottomSheet.showSurveyFormatInfo()} />
      <SocialButton
        text="showSurveyRatingDialog"
        onClick={() =>
          void CustomBottomSheet.showSurveyRatingDialog(
            'Dropdown Values',
            'You can add at least 3 dropdown values and maximum up to 10 values.',
          )
        }
      />
      <SocialButton
        text="openBottomSheet"
        onClick={() => {
          const close = Bottomsheet.openBottomSheet(
            <ConformationBottomsheet
              title="Verification"
              message="Your profile is not verified. Please request verification to access all features of application."
              leftText="Later"
              rightText="Verify"
              onLeft={() => close()}
            />,
          );
        }}
      />
    </>
  ),
};
