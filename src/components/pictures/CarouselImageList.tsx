import { AssetPath } from '@/core/AssetPath';
import { Picture } from '../Picture';
import styles from './carousel.module.css';
import { PictureCarousel } from './PictureCarousel';

/** A carousel over pictures, their neighbours showing at the sides; the app's logo when there are none. */
export function CarouselImageList({ images }: { images: readonly string[] }) {
  if (images.length === 0) return <img className={styles.alone} src={AssetPath.app_logo} alt="" />;
  return (
    <PictureCarousel images={images} height={290} pageShare={0.8}>
      {(image) => (
        <div className={styles.whole}>
          <Picture src={image} />
        </div>
      )}
    </PictureCarousel>
  );
}
