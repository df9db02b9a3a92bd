import { type ReactNode, type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { Swiper as SwiperController } from 'swiper';
import { Swiper, SwiperSlide } from 'swiper/react';
import 'swiper/css';
import { label } from '@/core/LanguageLabels';
import { useOnTop } from '@/navigation/hooks';
import styles from './carousel.module.css';
import { photoOf } from './photoOf';

const REST = 4000;
const STEP = 800;
const JUMP = 300;
/** With fewer pages an endless carousel runs out of them while it turns. */
const LEAST_PAGES = 7;
/** Of many pictures, so many pages are drawn to each side of the one in view. */
const NEAR = 25;

interface SlidesProps {
  images: readonly string[];
  pageShare: number;
  hasEnds?: boolean;
  /** Too many to draw them all. */
  areMany: boolean;
  children: (image: string) => ReactNode;
  onIndex: (index: number) => void;
  goTo: RefObject<((index: number) => void) | null>;
}

export default function Slides(props: SlidesProps) {
  const { images, pageShare, hasEnds, areMany, children, onIndex, goTo } = props;
  const count = images.length;
  const isEndless = !hasEnds && count > 1;
  const [swiper, setSwiper] = useState<SwiperController>();
  /** Counted on from round to round, in both directions. */
  const [page, setPage] = useState(0);
  /** The one that those drawn lie around, where there are many. */
  const [middle, setMiddle] = useState(0);
  const isTouched = useRef(false);
  const [isHeld, setHeld] = useState(false);
  const [isJumping, setJumping] = useState(false);

  const [first, end] = drawnPages(count, { isEndless, near: areMany ? middle : null });
  const indexOf = (page: number) => ((page % count) + count) % count;

  // Before anybody sees that other pages are drawn now, the one in view is back in its place.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `first` follows `middle`
  useLayoutEffect(() => {
    if (areMany) swiper?.slideTo(middle - first, 0);
  }, [swiper, middle]);

  const onTop = useOnTop();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rest begins anew with every page
  useEffect(() => {
    if (!swiper || !onTop || isHeld || isJumping || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const timer = setTimeout(() => move(swiper, 'cubic-bezier(0.4, 0, 0.2, 1)').slideNext(STEP), REST);
    return () => clearTimeout(timer);
  }, [swiper, onTop, isHeld, isJumping, page]);

  useEffect(() => {
    goTo.current = (index) => {
      if (!swiper) return;
      const target = page - (page % count) + index;
      if (target === page) return;
      setJumping(true);
      move(swiper, 'linear').slideToLoop(target, JUMP);
    };
  }, [goTo, swiper, page, count]);

  return (
    <Swiper
      className={styles.slides}
      slidesPerView={1 / pageShare}
      centeredSlides
      loop={isEndless && !areMany}
      initialSlide={isEndless && areMany ? NEAR : 0}
      longSwipesRatio={0.2}
      onSwiper={setSwiper}
      onRealIndexChange={({ realIndex }) => {
        setPage(first + realIndex);
        onIndex(indexOf(first + realIndex));
      }}
      onTouchStart={() => {
        isTouched.current = true;
      }}
      onTouchEnd={() => {
        isTouched.current = false;
      }}
      onTransitionEnd={({ realIndex }) => {
        setJumping(false);
        const now = first + realIndex;
        // A finger would lose the page that it moves.
        if (areMany && !isTouched.current && Math.abs(now - middle) > NEAR / 3) setMiddle(now);
      }}
      onPointerEnter={() => setHeld(true)}
      onPointerLeave={() => setHeld(false)}
      onFocus={({ target }) => setHeld(target.matches(':focus-visible'))}
      onBlur={() => setHeld(false)}
    >
      {Array.from({ length: end - first }, (_, place) => first + place).map((page) => (
        <SwiperSlide key={page}>
          {({ isActive }) => (
            <button
              type="button"
              className={styles.page}
              inert={!isActive}
              // The dots below are called after the photos, too.
              aria-label={`${label('app_str_view_picture', 'View picture')}: ${photoOf(indexOf(page), count)}`}
            >
              {children(images[indexOf(page)]!)}
            </button>
          )}
        </SwiperSlide>
      ))}
    </Swiper>
  );
}

/** The first page that is drawn, and the one after the last: all of them, or those near one. */
function drawnPages(count: number, { isEndless, near }: { isEndless: boolean; near: number | null }): [number, number] {
  if (near === null) return [0, isEndless ? Math.ceil(LEAST_PAGES / count) * count : count];
  if (isEndless) return [near - NEAR, near + NEAR];
  return [Math.max(0, near - NEAR), Math.min(count, near + NEAR)];
}

function move(swiper: SwiperController, pace: string): SwiperController {
  swiper.wrapperEl.style.transitionTimingFunction = pace;
  return swiper;
}
