import { type Loose, textOf } from '@/core/record';
import { Picture } from '../Picture';
import styles from './carousel.module.css';
import { PictureCarousel } from './PictureCarousel';
import { addresses } from './showPictures';

interface BusinessPictures {
  business_images?: readonly { image_name: Loose }[] | null;
  business_logo_original?: Loose;
}

interface GetCarouselViewProps {
  business?: BusinessPictures;
  /** What isn't a business gives its pictures themselves. */
  images?: readonly string[];
}

/** A gallery, each picture whole over a blurred copy of itself; a business's logo when its gallery is empty. */
export function GetCarouselView({
  business = {},
  images = addresses(business.business_images?.map(({ image_name }) => image_name)),
}: GetCarouselViewProps) {
  const logo = textOf(business.business_logo_original);
  if (images.length === 0) {
    return logo && <Picture className={styles.alone} src={logo} />;
  }
  return (
    <PictureCarousel images={images} height={300} pageShare={1.2}>
      {(image) => (
        <div className={styles.overBlurred}>
          <Picture className={styles.blurred} src={image} />
          <Picture src={image} />
        </div>
      )}
    </PictureCarousel>
  );
}
