/*
 * Fetches the ratings of one business by its id and hands them to `RatingPart` whole, whereas the
 * profile cuts the list to its first reviews.
 */
import { ask } from '@/api/ask';
import { getBusinessRatings } from '@/api/businesses';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { RatingPart } from './RatingPart';
import styles from './RatingPart.module.css';

/** All ratings and reviews of a business. */
export function RatingAndReviewScreen({ businessId }: { businessId: string }) {
  // Asks anew instead of taking the profile's ratings, so the page shows what the back end has
  // when it is opened.
  const page = useLoad(businessId, async () => (await ask(getBusinessRatings, { business_id: businessId })).data);
  return (
    <Screen title={label('app_str_business_detail_rating_amp_review', 'Ratings & reviews').toUpperCase()}>
      <LoadedPage page={page} placeholder={<LoadBusinessListing />}>
        {(rating) => (
          <div className={styles.page}>
            <RatingPart rating={rating} />
          </div>
        )}
      </LoadedPage>
    </Screen>
  );
}
