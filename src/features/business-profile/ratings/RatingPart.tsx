/*
 * Draws a rating from top to bottom: the average with its stars and the total, a bar for each
 * number of stars, then the reviews as a long list. It fetches nothing and shows the reviews it is
 * given, so the caller decides how many there are.
 */
import type { Rating, Reviews } from '@/api/businesses';
import { LongList } from '@/components/LongList';
import { Picture } from '@/components/Picture';
import { ReadMore } from '@/components/ReadMore';
import { StarRating } from '@/components/StarRating';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { numberOf, textOf } from '@/core/record';
import { Strings } from '@/core/Strings';
import styles from './RatingPart.module.css';

/** How a business or a place is rated: its average, the share of each number of stars, and the reviews. */
export function RatingPart({ rating }: { rating: Rating }) {
  const average = numberOf(rating.avg_rating);
  const total = numberOf(rating.total);
  // Each share is drawn by a `progress` without `max`, whose full length is 1. A share therefore
  // has to be a fraction: 0.4 fills 40% of the bar, and 40 would simply look full.
  const shares = [
    [label('app_str_business_detail_5_star', '5 stars'), rating.start_5_rating],
    [label('app_str_business_detail_4_star', '4 stars'), rating.start_4_rating],
    [label('app_str_business_detail_3_star', '3 stars'), rating.start_3_rating],
    [label('app_str_business_detail_2_star', '2 stars'), rating.start_2_rating],
    [label('app_str_business_detail_1_star', '1 star'), rating.start_1_rating],
  ] as const;
  // A whole average gets one decimal, so 4 reads "4.0", while 4.25 stays as it is.
  return (
    <>
      <p className={styles.average}>
        <strong>{Number.isInteger(average) ? average.toFixed(1) : average}</strong>
        <StarRating rating={average} size={20} />
        <span>
          {total} {total > 1 ? label('app_str_reviews', 'reviews') : label('app_str_review', 'review')}
        </span>
      </p>
      <div className={styles.shares}>
        {shares.map(([stars, share]) => (
          <label key={stars}>
            {stars}
            <progress value={numberOf(share)} />
          </label>
        ))}
      </div>
      <div className={styles.reviews}>
        <LongList items={rating.reviews}>{drawReview}</LongList>
      </div>
    </>
  );
}

/**
 * A review may consist of stars alone: the text is left out if empty, and the time unless its
 * timestamp is above 0.
 */
function drawReview({ image_url, name, rating, timestamp, review }: Reviews) {
  const written = numberOf(timestamp);
  return (
    <div className={styles.review}>
      <div className={styles.reviewer}>
        <Picture src={textOf(image_url)} fallback={AssetPath.dummy_profile} />
        <p>
          <strong>{textOf(name)}</strong>
          <StarRating rating={numberOf(rating)} />
        </p>
        {written > 0 && <time>{Strings.readTimestamp(written)}</time>}
      </div>
      {textOf(review) !== '' && <ReadMore lines={3}>{textOf(review)}</ReadMore>}
    </div>
  );
}
