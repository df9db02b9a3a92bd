import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { CloseButton } from '../CloseButton';
import { Picture } from '../Picture';
import { Screen } from '../Screen';
import styles from './ImageGallery.module.css';
import { photoOf } from './photoOf';

/** A page with a grid of pictures. */
export function ImageGallery({ images, title }: { images: readonly string[]; title: string }) {
  const stack = useStack();
  return (
    <Screen title={title}>
      <div className={styles.grid}>
        {images.map((image, index) => (
          <button
            // biome-ignore lint/suspicious/noArrayIndexKey: the list may hold the same picture twice
            key={`${index} ${image}`}
            type="button"
            aria-label={photoOf(index, images.length)}
            onClick={() => RouteGenerator.newPageWithouName(stack, <FullscreenImageView image={image} />)}
          >
            <Picture src={image} />
          </button>
        ))}
      </div>
    </Screen>
  );
}

/** A page with one picture. */
export function FullscreenImageView({ image }: { image: string }) {
  return (
    <main className={styles.fullscreen}>
      <Picture src={image} />
      <CloseButton className={styles.close} size={30} />
    </main>
  );
}
