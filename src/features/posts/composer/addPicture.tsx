import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { ImageSelection } from '@/components/picking/ImageSelection';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { isIOS } from '@/platform/device';

/** Asks for a photo, and then whether to crop it. Not on iPhones, whose own picker offers that already. */
export function addPicture(onPicture: (picture: File) => void): void {
  new ImageSelection((photo) => (isIOS ? onPicture(photo) : cropImagePopUp(photo, onPicture))).pickImage();
}

/** Asks whether to crop a picture, and calls `onPicture` with the outcome, unless the member gives up. */
export function cropImagePopUp(photo: File, onPicture: (picture: File) => void): void {
  showDialog<Answer>(<CropQuestion />, {
    callback: (answer) => {
      if (answer === 'crop') void new ImageSelection(onPicture).getCroppedImage(photo);
      else if (answer === 'skip') onPicture(photo);
    },
  });
}

type Answer = 'crop' | 'skip';

function CropQuestion() {
  const close = useClose<Answer>();
  return (
    <AlertDialog
      title={label('app_str_crop_image', 'Crop Image')}
      actions={[
        { text: label('app_str_crop', 'Crop'), run: () => close('crop') },
        { text: label('app_str_skip', 'Skip'), run: () => close('skip') },
      ]}
    >
      {label('app_str_crop_image_question', 'Do you want to crop the image?')}
    </AlertDialog>
  );
}
