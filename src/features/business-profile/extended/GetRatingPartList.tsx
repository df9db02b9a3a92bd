/*
 * Shows an entity's rating and its reviews, five to a page. The caller loads the first rating with
 * loadRating and hands it in; after that the component keeps its own copy, which reload replaces.
 * All reviews are in that copy, so turning a page cuts another slice without a request.
 */
import { useEffect, useState } from 'react';
import { ask } from '@/api/ask';
import { getBusinessRatingsForExtendedView, type Rating } from '@/api/businesses';
import { TextButton } from '@/components/TextButton';
import { TurnButtons } from '@/components/video/TurnButtons';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { RatingPart } from '../ratings/RatingPart';
import { writeReview } from '../ratings/writeReview';
import { Section } from '../Section';
import { heading } from './entity';
import styles from './sections.module.css';

const REVIEWS_ON_PAGE = 5;

/**
 * Failures are thrown on to the caller: the list of sections passes over the section or stops
 * there, while reload shows a message.
 */
export const loadRating = async (entityId: string): Promise<Rating> =>
  (await ask(getBusinessRatingsForExtendedView, { business_id: entityId })).data;

/** How an entity is rated, with its reviews page by page. */
export function GetRatingPartList({ entityId, loaded }: { entityId: string; loaded: Rating }) {
  const [rating, setRating] = useState(loaded);
  // useState reads its argument on the first render only, so a later rating from the parent has to
  // be copied in.
  useEffect(() => setRating(loaded), [loaded]);
  const [page, setPage] = useState(0);
  // Seven reviews make ceil(7 / 5) = 2 pages: page 0 has reviews 0 to 4 and page 1 the last two.
  // No reviews make 0 pages, and the pager is left out.
  const pageCount = Math.ceil(rating.reviews.length / REVIEWS_ON_PAGE);
  const reviews = rating.reviews.slice(page * REVIEWS_ON_PAGE, (page + 1) * REVIEWS_ON_PAGE);

  async function reload(): Promise<void> {
    try {
      setRating(await loadRating(entityId));
      // This comes after the load, so a failure leaves the member on the same page with the old
      // reviews.
      setPage(0);
    } catch (error) {
      MyApp.showFailure(error);
    }
  }

  return (
    <Section
      title={
        reviews.length > 1
          ? label('app_str_membership_feature_new_review_business', 'Reviews')
          : heading('app_str_business_detail_rating_amp_review', 'Ratings & reviews')
      }
      action={
        <TextButton onClick={() => writeReview(entityId, reload)}>
          {heading('app_str_business_detail_rate_us', 'Rate us')}
        </TextButton>
      }
    >
      <RatingPart rating={{ ...rating, reviews }} />
      {pageCount > 0 && (
        <TurnButtons className={styles.pager} index={page} count={pageCount} onTurn={setPage}>
          {label('app_str_page_of', '{page} of {count}')
            .replace('{page}', String(page + 1))
            .replace('{count}', String(pageCount))}
        </TurnButtons>
      )}
    </Section>
  );
}
