import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import type { Swiper as SwiperController } from 'swiper';
import { Swiper, SwiperSlide } from 'swiper/react';
import 'swiper/css';
import { useOnTop } from '@/navigation/hooks';
import styles from './carousel.module.css';
import { photoOf } from './photoOf';

const REST = 4000;
const STEP = 800;
const JUMP = 300;
/** With fewer pages an endless carousel runs out of them while it turns. */
const LEAST_PAGES = 7;

interface SlidesProps {
  images: readonly string[];
  pageShare: number;
  hasEnds?: boolean;
  children: (image: string) => ReactNode;
  onIndex: (index: number) => void;
  goTo: RefObject<((index: number) => void) | null>;
}

export default function Slides({ images, pageShare, hasEnds, children, onIndex, goTo }: SlidesProps) {
  const [swiper, setSwiper] = useState<SwiperController>();
  const [page, setPage] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const [isJumping, setJumping] = useState(false);
  const isEndless = !hasEnds && images.length > 1;
  const rounds = isEndless ? Math.ceil(LEAST_PAGES / images.length) : 1;
  const pages = Array.from({ length: rounds }, () => images).flat();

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
      const target = page - (page % images.length) + index;
      if (target === page) return;
      setJumping(true);
      move(swiper, 'linear').slideToLoop(target, JUMP);
    };
  }, [goTo, swiper, page, images.length]);

  return (
    <Swiper
      className={styles.slides}
      slidesPerView={1 / pageShare}
      centeredSlides
      loop={isEndless}
      longSwipesRatio={0.2}
      onSwiper={setSwiper}
      onRealIndexChange={({ realIndex }) => {
        setPage(realIndex);
        onIndex(realIndex % images.length);
      }}
      onTransitionEnd={() => setJumping(false)}
      onPointerEnter={() => setHeld(true)}
      onPointerLeave={() => setHeld(false)}
      onFocus={({ target }) => setHeld(target.matches(':focus-visible'))}
      onBlur={() => setHeld(false)}
    >
      {pages.map((image, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list holds the same pictures several times
        <SwiperSlide key={`${index} ${image}`}>
          {({ isActive }) => (
            <button
              type="button"
              className={styles.page}
              inert={!isActive}
              aria-label={photoOf(index % images.length, images.length)}
            >
              {children(image)}
            </button>
          )}
        </SwiperSlide>
      ))}
    </Swiper>
  );
}

function move(swiper: SwiperController, pace: string): SwiperController {
  swiper.wrapperEl.style.transitionTimingFunction = pace;
  return swiper;
}
