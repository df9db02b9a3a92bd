/*
 * Hands the tapped picture to the viewer as a list of one, with the button itself as the place to
 * grow from.
 */
import { label } from '@/core/LanguageLabels';
import { lightHaptic } from '@/platform/device';
import { Picture } from '../Picture';
import { showPictures } from './showPictures';

/** A picture that opens in the viewer at a tap. */
export const PictureButton = ({ picture, className }: { picture: string; className?: string }) => (
  <button
    type="button"
    className={className}
    aria-label={label('app_str_attached_picture', 'Attached picture')}
    onClick={({ currentTarget }) => {
      // Not awaited, so the viewer opens at once.
      void lightHaptic();
      showPictures([picture], 0, { from: currentTarget });
    }}
  >
    <Picture src={picture} />
  </button>
);
