import { ImageOff } from 'lucide-react';
import { type TouchEvent, useEffect, useRef, useState } from 'react';
import YetAnotherLightbox, {
  type ControllerRef,
  type RenderSlideProps,
  type ZoomRef,
} from 'yet-another-react-lightbox';
import Inline from 'yet-another-react-lightbox/plugins/inline';
import Zoom from 'yet-another-react-lightbox/plugins/zoom';
import 'yet-another-react-lightbox/styles.css';
import { label } from '@/core/LanguageLabels';
import { Spinner } from '../Spinner';
import styles from './viewer.module.css';

const LARGEST_ZOOM = 3;
const ZOOM_TIME = 100;

declare module 'yet-another-react-lightbox' {
  interface SlideTypes {
    /** A picture that we draw: the library limits the zoom of its own pictures by their pixels, not by a factor. */
    picture: { type: 'picture'; src: string; from?: DOMRect };
  }
}

interface LightboxProps {
  images: readonly string[];
  initialIndex: number;
  from?: DOMRect;
  onIndex: (index: number) => void;
  onPinch: (isPinching: boolean) => void;
}

export function Lightbox({ images, initialIndex, from, onIndex, onPinch }: LightboxProps) {
  // The same list at every drawing: a new one would take the member back to the first picture.
  const [slides] = useState(() =>
    images.map((src, index) => ({ type: 'picture' as const, src, from: index === initialIndex ? from : undefined })),
  );
  const controller = useRef<ControllerRef>(null);
  const zoom = useRef<ZoomRef>(null);
  const isPinching = useRef(false);
  useEffect(() => {
    // Later than the page stack, which puts the focus on the page as a whole.
    const frame = requestAnimationFrame(() => controller.current?.focus());
    return () => cancelAnimationFrame(frame);
  }, []);

  const pinch = (now: boolean) => {
    if (now === isPinching.current) return;
    isPinching.current = now;
    onPinch(now);
    if (!now) zoom.current?.changeZoom(1);
  };
  const onTouch = ({ touches }: TouchEvent) => pinch(touches.length > 1);
  return (
    <div className={styles.lightbox} onTouchStart={onTouch} onTouchEnd={onTouch} onTouchCancel={onTouch}>
      <YetAnotherLightbox
        plugins={[Inline, Zoom]}
        slides={slides}
        index={initialIndex}
        carousel={{ finite: true, padding: 0, spacing: 24 }}
        controller={{ ref: controller, closeOnEscape: false, touchAction: 'none' }}
        zoom={{ ref: zoom, supports: ['picture'], maxZoom: LARGEST_ZOOM, pinchZoomV4: true }}
        animation={{ swipe: 300, zoom: ZOOM_TIME }}
        on={{ view: ({ index }) => onIndex(index) }}
        render={{ slide: renderSlide, buttonZoom: noButton, ...(images.length < 2 && noArrows) }}
        labels={{
          Previous: label('app_str_previous', 'Previous'),
          Next: label('app_str_next', 'Next'),
          'Photo gallery': label('app_str_photos', 'Photos'),
          '{index} of {total}': label('app_str_photo_of', 'Photo {index} of {total}'),
          // Without these, screen readers would add the English words in every language.
          Carousel: '',
          Slide: '',
        }}
      />
    </div>
  );
}

const noButton = () => null;
const noArrows = { buttonPrev: noButton, buttonNext: noButton };

const renderSlide = ({ slide, offset }: RenderSlideProps) =>
  slide.type === 'picture' && <Slide src={slide.src} from={offset === 0 ? slide.from : undefined} />;

function Slide({ src, from }: { src: string; from?: DOMRect }) {
  const [state, setState] = useState<'loading' | 'shown' | 'broken'>('loading');
  if (state === 'broken') {
    return (
      <p className={styles.broken}>
        <ImageOff size={40} />
        {label('app_str_photo_not_loaded', 'This photo could not be loaded')}
      </p>
    );
  }
  return (
    <>
      {state === 'loading' && <Spinner />}
      <img
        className={styles.picture}
        src={src}
        alt=""
        draggable={false}
        hidden={state === 'loading'}
        onError={() => setState('broken')}
        onLoad={({ currentTarget }) => {
          currentTarget.hidden = false;
          if (from) growFrom(currentTarget, from);
          setState('shown');
        }}
      />
    </>
  );
}

/** Lets a picture grow from the small one that was tapped, which shows only its middle. */
function growFrom(picture: HTMLImageElement, small: DOMRect): void {
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  const whole = picture.getBoundingClientRect();
  const scale = Math.max(small.width / whole.width, small.height / whole.height);
  const x = small.x + small.width / 2 - (whole.x + whole.width / 2);
  const y = small.y + small.height / 2 - (whole.y + whole.height / 2);
  const hiddenX = (whole.width - small.width / scale) / 2;
  const hiddenY = (whole.height - small.height / scale) / 2;
  picture.animate(
    [
      { transform: `translate(${x}px, ${y}px) scale(${scale})`, clipPath: `inset(${hiddenY}px ${hiddenX}px)` },
      { transform: 'none', clipPath: 'inset(0)' },
    ],
    { duration: 260, easing: 'cubic-bezier(0.2, 0, 0, 1)' },
  );
}
