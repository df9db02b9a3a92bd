import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { CloseButton } from '../CloseButton';
import { inGroups } from '../inGroups';
import { ListEnd } from '../ListEnd';
import { Picture } from '../Picture';
import { Screen } from '../Screen';
import { useParts } from '../useParts';
import styles from './ImageGallery.module.css';
import { photoOf } from './photoOf';

const GROUP = 20;

/** A page with a grid of pictures. */
export function ImageGallery({ images, title }: { images: readonly string[]; title: string }) {
  const stack = useStack();
  const { items, end } = useParts(images);
  return (
    <Screen title={title}>
      {inGroups(items, GROUP).map((group, before) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the groups have no identity but their place
        <div key={before} className={styles.grid}>
          {group.map((image, place) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: the list may hold the same picture twice
              key={`${place} ${image}`}
              type="button"
              aria-label={photoOf(before * GROUP + place, images.length)}
              onClick={() => RouteGenerator.newPageWithouName(stack, <FullscreenImageView image={image} />)}
            >
              <Picture src={image} />
            </button>
          ))}
        </div>
      ))}
      {end && <ListEnd list={end} />}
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
