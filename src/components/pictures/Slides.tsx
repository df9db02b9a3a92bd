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
/** An endless carousel needs so many pages: with fewer, it runs out of them while it turns. */
const LEAST_PAGES = 7;
/** The number of pages that are drawn at each side of the one in view, if there are many. */
const NEAR = 25;

interface SlidesProps {
  images: readonly string[];
  pageShare: number;
  hasEnds?: boolean;
  /** Whether there are too many pictures to draw them all. */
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
  /** The page in view. It counts on from round to round: of 3 pictures, page 3 shows the first one again. */
  const [page, setPage] = useState(0);
  /** The page around which others are drawn, if there are many. */
  const [middle, setMiddle] = useState(0);
  const isTouched = useRef(false);
  const [isHeld, setHeld] = useState(false);
  const [isJumping, setJumping] = useState(false);

  const [first, end] = drawnPages(count, { isEndless, near: areMany ? middle : null });
  const indexOf = (page: number) => ((page % count) + count) % count;

  // When other pages are drawn, the one in view would move. This puts it back before anybody sees that.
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
        // Waits while a finger moves the page: if others were drawn now, the finger would lose it.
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
              // The dots below are named after the photos, too, so this name needs more words.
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

/** Returns the first page to draw, and the one after the last. Without `near`, all are drawn. */
function drawnPages(count: number, { isEndless, near }: { isEndless: boolean; near: number | null }): [number, number] {
  if (near === null) return [0, isEndless ? Math.ceil(LEAST_PAGES / count) * count : count];
  if (isEndless) return [near - NEAR, near + NEAR];
  return [Math.max(0, near - NEAR), Math.min(count, near + NEAR)];
}

function move(swiper: SwiperController, pace: string): SwiperController {
  swiper.wrapperEl.style.transitionTimingFunction = pace;
  return swiper;
}
