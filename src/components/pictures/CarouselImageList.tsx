import { AssetPath } from '@/core/AssetPath';
import { Picture } from '../Picture';
import styles from './carousel.module.css';
import { PictureCarousel, type PictureCarouselProps } from './PictureCarousel';

interface CarouselImageListProps extends Pick<PictureCarouselProps, 'images' | 'onOpen' | 'hasEnds'> {
  /** Fills the cover of a page, one picture at a time. */
  isCover?: boolean;
}

/** A carousel over pictures, their neighbours showing at the sides; the app's logo when there are none. */
export function CarouselImageList({ isCover, ...carousel }: CarouselImageListProps) {
  if (carousel.images.length === 0) {
    return (
      <div className={isCover ? styles.bareCover : undefined}>
        <img className={styles.alone} src={AssetPath.app_logo} alt="" />
      </div>
    );
  }
  if (isCover) {
    return (
      <PictureCarousel {...carousel} className={styles.cover} height="100%" pageShare={1}>
        {(image) => <Picture src={image} />}
      </PictureCarousel>
    );
  }
  return (
    <PictureCarousel {...carousel} height={290} pageShare={0.8}>
      {(image) => (
        <div className={styles.whole}>
          <Picture src={image} />
        </div>
      )}
    </PictureCarousel>
  );
}
