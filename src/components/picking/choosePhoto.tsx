import { showSheet } from '@/navigation/RouteGenerator';
import type { PhotoSource } from '@/platform/photos';
import { type PhotoLook, pickPhoto } from './pick';
import { SourceSheet } from './SourceSheet';

/** Asks for a photo from the camera or the gallery. `onPhoto` gets it in the size in which it will be sent. */
export function choosePhoto(onPhoto: (photo: File) => void, look?: PhotoLook): void {
  const choose = async (source: PhotoSource) => {
    close();
    const photo = await pickPhoto(source, look);
    if (photo) onPhoto(photo);
  };
  const close = showSheet(<SourceSheet onChoose={choose} />);
}
