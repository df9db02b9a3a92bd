import { Star } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import styles from './StarRating.module.css';

interface StarRatingProps {
  rating: number;
  /** Gets the number of the tapped star; without it the stars only show the rating. */
  onRating?: (rating: number) => void;
  starCount?: number;
  size?: number;
  color?: string;
}

/** A row of full, half and empty stars. */
export function StarRating({ rating, onRating, starCount = 5, size = 15, color }: StarRatingProps) {
  const stars = Array.from({ length: starCount }, (_, index) => index);
  const name = `${rating} / ${starCount}`;
  if (!onRating) {
    return (
      <span className={styles.stars} style={{ color }} role="img" aria-label={name}>
        {stars.map((index) => (
          <OneStar key={index} filled={rating - index} size={size} />
        ))}
      </span>
    );
  }
  return (
    <fieldset className={styles.stars} style={{ color }}>
      <legend className="visually-hidden">{`${label('app_str_rating', 'Rating')} ${name}`}</legend>
      {stars.map((index) => (
        <button
          type="button"
          key={index}
          aria-label={`${index + 1} / ${starCount}`}
          aria-pressed={rating === index + 1}
          onClick={() => onRating(index + 1)}
        >
          <OneStar filled={rating - index} size={size} />
        </button>
      ))}
    </fieldset>
  );
}

function OneStar({ filled, size }: { filled: number; size: number }) {
  return (
    <span className={styles.star}>
      <Star size={size} className={styles.outline} />
      {filled > 0 && <Star size={size} className={filled < 1 ? styles.half : styles.full} />}
    </span>
  );
}
