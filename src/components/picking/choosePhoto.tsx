import { showSheet } from '@/navigation/RouteGenerator';
import type { PhotoSource } from '@/platform/photos';
import { pickPhoto } from './pick';
import { SourceSheet } from './SourceSheet';

/** Asks for a photo from the camera or the gallery, and hands it on in a size that is quick to send. */
export function choosePhoto(onPhoto: (photo: File) => void): void {
  const choose = async (source: PhotoSource) => {
    close();
    const photo = await pickPhoto(source);
    if (photo) onPhoto(photo);
  };
  const close = showSheet(<SourceSheet onChoose={choose} />);
}
