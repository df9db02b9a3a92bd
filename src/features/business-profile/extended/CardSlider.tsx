import { type ReactNode, useRef, useState } from 'react';
import { TurnButtons } from '@/components/video/TurnButtons';
import { Styles } from '@/core/Styles';
import styles from './CardSlider.module.css';

/** How many cards are drawn ahead, with the one in view. */
const AHEAD = 20;

interface CardSliderProps<T> {
  /** A missing list counts as an empty one. */
  items: readonly T[] | null | undefined;
  onOpen: (item: T) => void;
  /** Draws the card of an item. */
  children: (item: T) => ReactNode;
}

/** One card at a time, turned by a swipe or by the buttons over it; it ends at the first and the last. */
export function CardSlider<T>({ items, onOpen, children }: CardSliderProps<T>) {
  const [index, setIndex] = useState(0);
  const cards = useRef<HTMLUListElement>(null);
  if (!items?.length) return null;

  const turnTo = (page: number) => {
    const { current } = cards;
    current?.scrollTo({ left: page * current.clientWidth, behavior: 'instant' });
  };
  return (
    <div className={styles.slider}>
      <ul
        ref={cards}
        className={styles.cards}
        onScroll={({ currentTarget }) => setIndex(Math.round(currentTarget.scrollLeft / currentTarget.clientWidth))}
      >
        {items.slice(0, index + AHEAD).map((item, page) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: ids may be missing, and the list only changes as a whole
          <li key={page} inert={page !== index}>
            <button type="button" className={styles.card} onClick={() => onOpen(item)}>
              {children(item)}
            </button>
          </li>
        ))}
      </ul>
      <TurnButtons className={styles.buttons} index={index} count={items.length} onTurn={turnTo} />
    </div>
  );
}

interface SliderCardProps {
  picture: ReactNode;
  title: string;
  /** A line below the title. */
  children: ReactNode;
}

export const SliderCard = ({ picture, title, children }: SliderCardProps) => (
  <>
    <span className={styles.picture}>{picture}</span>
    <span className={styles.title} style={Styles.largeBoldText()}>
      {title}
    </span>
    <div className={styles.line}>{children}</div>
  </>
);
