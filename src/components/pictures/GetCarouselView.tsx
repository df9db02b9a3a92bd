import { type Loose, textOf } from '@/core/record';
import { Picture } from '../Picture';
import styles from './carousel.module.css';
import { OverBlurred } from './OverBlurred';
import { PictureCarousel } from './PictureCarousel';
import { addresses } from './showPictures';

interface GetCarouselViewProps {
  business: {
    business_images?: readonly { image_name: Loose }[] | null;
    business_logo_original?: Loose;
  };
}

/** A business's gallery, each picture whole over a blurred copy of itself; its logo when that is empty. */
export function GetCarouselView({ business }: GetCarouselViewProps) {
  const images = addresses(business.business_images?.map(({ image_name }) => image_name));
  const logo = textOf(business.business_logo_original);
  if (images.length === 0) {
    return logo && <Picture className={styles.alone} src={logo} />;
  }
  return (
    <PictureCarousel images={images} height={300} pageShare={1.2}>
      {(image) => <OverBlurred className={styles.apart} src={image} />}
    </PictureCarousel>
  );
}
