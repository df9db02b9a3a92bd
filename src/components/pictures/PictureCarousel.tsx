import { type ReactNode, useEffect, useRef, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import styles from './carousel.module.css';
import { photoOf } from './photoOf';
import { showPictures } from './showPictures';

/** The part that moves the pictures, fetched by the first carousel. Until it has come, only the first picture shows. */
let Slides: typeof import('./Slides').default | undefined;

/** With more pictures than this, a number replaces the dots, and only the pages near the one in view are drawn. */
const MANY = 50;

export interface PictureCarouselProps {
  images: readonly string[];
  /** Left out if the style sheet sets the height. */
  height?: number | '100%';
  /** How wide a page is, as a share of the carousel: neighbours show beside a narrow one. */
  pageShare: number;
  /** Draws the page of a picture. */
  children: (image: string) => ReactNode;
  /** Called when a picture is tapped. Without it, the viewer opens. */
  onOpen?: (index: number) => void;
  /** Ends at the last picture, instead of going on with the first. */
  hasEnds?: boolean;
  className?: string;
}

/** A carousel that moves on by itself, with a dot for each picture; of many, a number tells which one is in view. */
export function PictureCarousel(props: PictureCarouselProps) {
  const { images, height, pageShare, children, hasEnds, className } = props;
  const { onOpen = (index) => showPictures(images, index) } = props;
  const [index, setIndex] = useState(0);
  const goTo = useRef<(index: number) => void>(null);
  const [, draw] = useState(0);
  useEffect(() => {
    // After a failure the next carousel tries again, which React's `lazy` wouldn't.
    import('./Slides').then(
      (fetched) => {
        Slides = fetched.default;
        draw(1);
      },
      () => {},
    );
  }, []);
  const current = Math.min(index, images.length - 1);
  const areMany = images.length > MANY;
  return (
    <section className={className} aria-label={label('app_str_photos', 'Photos')}>
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: the page in the middle holds a button; this takes taps beside it too */}
      {/* biome-ignore lint/a11y/noStaticElementInteractions: see above */}
      <div className={styles.pages} data-full={pageShare === 1} style={{ height }} onClick={() => onOpen(current)}>
        {Slides ? (
          <Slides
            images={images}
            pageShare={pageShare}
            hasEnds={hasEnds}
            areMany={areMany}
            onIndex={setIndex}
            goTo={goTo}
          >
            {children}
          </Slides>
        ) : (
          <div className={styles.only}>{children(images[0]!)}</div>
        )}
      </div>
      {areMany ? (
        <p className={styles.count} aria-hidden="true">
          {current + 1} / {images.length}
        </p>
      ) : (
        <div className={styles.dots}>
          {images.map((image, dot) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: the list may hold the same picture twice
              key={`${dot} ${image}`}
              type="button"
              aria-label={photoOf(dot, images.length)}
              aria-current={dot === current}
              onClick={() => goTo.current?.(dot)}
            />
          ))}
        </div>
      )}
    </section>
  );
}
