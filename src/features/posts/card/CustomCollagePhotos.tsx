import { Picture } from '@/components/Picture';
import { photoOf } from '@/components/pictures/photoOf';
import { showPictures } from '@/components/pictures/showPictures';
import styles from './CustomCollagePhotos.module.css';

const MOST_TILES = 4;

/** Returns the text over the last tile if there are more pictures: "3+" for three with its own. Otherwise empty. */
const moreThan = (index: number, total: number): string =>
  total > MOST_TILES && index === MOST_TILES - 1 ? `${total - MOST_TILES + 1}+` : '';

/** Up to four tiles with a post's pictures. The last one tells how many there are from there on. */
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
