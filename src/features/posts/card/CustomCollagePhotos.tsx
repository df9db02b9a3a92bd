import { Picture } from '@/components/Picture';
import { photoOf } from '@/components/pictures/photoOf';
import { showPictures } from '@/components/pictures/showPictures';
import styles from './CustomCollagePhotos.module.css';

const MOST_TILES = 4;

/** What the last tile shows over its picture where there are more. */
const moreThan = (index: number, total: number): string =>
  total > MOST_TILES && index === MOST_TILES - 1 ? `${total - MOST_TILES + 1}+` : '';

/** Up to four tiles over a post's pictures; the last one tells how many more there are. */
export function CustomCollagePhotos({ images }: { images: readonly string[] }) {
  const tiles = images.slice(0, MOST_TILES);
  return (
    <div className={styles.collage} data-count={tiles.length}>
      {tiles.map((image, index) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: a post may hold the same picture twice
          key={`${index} ${image}`}
          type="button"
          aria-label={[photoOf(index, images.length), moreThan(index, images.length)].filter(Boolean).join(', ')}
          onClick={({ currentTarget }) => showPictures(images, index, { from: currentTarget })}
        >
          <Picture src={image} />
          {moreThan(index, images.length) && <span className={styles.more}>{moreThan(index, images.length)}</span>}
        </button>
      ))}
    </div>
  );
}
