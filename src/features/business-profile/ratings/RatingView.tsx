import type { Rating } from '@/api/businesses';
import { TextButton } from '@/components/TextButton';
import { MOST_ROWS_AT_ONCE } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { Section } from '../Section';
import { RatingAndReviewScreen } from './RatingAndReviewScreen';
import { RatingPart } from './RatingPart';

/** The ratings of a business, on its profile. Nothing if they aren't known. */
export function RatingView({ rating, businessId }: { rating: Rating; businessId: string }) {
  const openPage = useOpenPage();
  if (rating.avg_rating === null) return null;
  return (
    <Section title={label('app_str_business_detail_rating_amp_review', 'Ratings & reviews').toUpperCase()}>
      {/* Only the first reviews, so that the button below them is soon reached. */}
      <RatingPart rating={{ ...rating, reviews: rating.reviews.slice(0, MOST_ROWS_AT_ONCE) }} />
      <TextButton onClick={() => openPage(<RatingAndReviewScreen businessId={businessId} />)}>
        {label('app_str_business_detail_view_all', 'All reviews')}
      </TextButton>
    </Section>
  );
}
