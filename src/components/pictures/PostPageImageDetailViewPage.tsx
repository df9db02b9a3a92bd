/*
 * Draws a frame around a lazily loaded lightbox, which reports the picture in view and whether
 * fingers are pinching. Those two reports are the page's state: the index feeds the counter and
 * the save button, while pinching takes away the close button and hides the system bars. Saving
 * runs apart from both and reports its outcome in a message.
 */
import { Download } from 'lucide-react';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useClose, useEscape, useOnTop } from '@/navigation/hooks';
import { lazyScreen } from '@/navigation/lazyScreen';
import { PageTitle } from '@/navigation/PageTitle';
import { hideSystemBars } from '@/platform/device';
import { savePicture } from '@/platform/gallery';
import { ActionButton } from '../ActionButton';
import { CloseButton } from '../CloseButton';
import styles from './viewer.module.css';

const Lightbox = lazyScreen(() => import('./Lightbox'), 'Lightbox');

interface PostPageImageDetailViewPageProps {
  images: readonly string[];
  initialIndex: number;
  canSave: boolean;
  /** The place on the screen from which the first picture grows. */
  from?: DOMRect;
}

/** The full-screen picture viewer: swipe, zoom, save. `showPictures` opens it. */
export function PostPageImageDetailViewPage({ images, initialIndex, canSave, from }: PostPageImageDetailViewPageProps) {
  const [index, setIndex] = useState(initialIndex);
  const [isPinching, setPinching] = useState(false);
  const close = useClose();
  const frame = useRef<HTMLDivElement>(null);
  useEscape(useOnTop(), () => close());
  // What `hideSystemBars` returns becomes the effect's cleanup, so it runs when the pinch ends or
  // the viewer goes away.
  useEffect(() => (isPinching ? hideSystemBars() : undefined), [isPinching]);
  // A layout effect runs before the browser paints, so no frame of the slide is seen. The page to
  // animate is the parent of this component's own element.
  useLayoutEffect(() => appearInPlace(frame.current?.parentElement), []);

  return (
    <div ref={frame} className={styles.viewer}>
      <Lightbox images={images} initialIndex={initialIndex} from={from} onIndex={setIndex} onPinch={setPinching} />
      <header className={styles.bar}>
        <PageTitle className="visually-hidden">{label('app_str_btn_photo', 'Photo')}</PageTitle>
        {!isPinching && <CloseButton className={styles.close} size={28} />}
        {images.length > 1 && (
          <p className={styles.count} aria-hidden="true">
            {index + 1} / {images.length}
          </p>
        )}
        {canSave && <SaveButton image={images[index] ?? ''} />}
      </header>
    </div>
  );
}

/** Has the page fade in. If it slid in, it would carry the growing picture away. */
function appearInPlace(page: HTMLElement | null | undefined): void {
  // `finish` jumps to the end of an animation, so the page stands in its final place before the
  // fade begins.
  for (const animation of page?.getAnimations() ?? []) animation.finish();
  page?.animate([{ opacity: 0 }, { opacity: 1 }], 180);
}

function SaveButton({ image }: { image: string }) {
  return (
    <ActionButton className={styles.save} onClick={() => save(image)}>
      {label('app_str_save_image', 'Save to phone')}
      <Download size={20} />
    </ActionButton>
  );
}

async function save(image: string): Promise<void> {
  try {
    // A falsy result shows no message; only a rejection is told as a failure.
    const saved = await savePicture(image);
    if (saved) MyApp.showSuccess(label('app_str_save_image_to_device', 'Photo saved to this device'));
  } catch {
    MyApp.showSnackBar(label('app_str_save_image_failed', 'The photo could not be saved. Please try again.'));
  }
}
