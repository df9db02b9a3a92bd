import { ask, Refused } from '@/api/ask';
import { addBusinessRating, getBusinessRatings } from '@/api/businesses';
import { globals } from '@/core/globals';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { type Loose, textOf } from '@/core/record';
import { loadOwnProfile } from '@/features/dashboard/shared';
import { showDialog } from '@/navigation/RouteGenerator';
import { DialogWithRatingBar } from './DialogWithRatingBar';
import { ownReview } from './ownReview';

/**
 * Asks for a rating and a review of a business or a place. It replaces the member's earlier one, so it begins with
 * that, as the back end has it now. The dialog stays, with its text, until they are sent.
 */
export async function writeReview(businessId: Loose, onSent: () => unknown): Promise<void> {
  const before = await fetchOrTell(async () => {
    const [ratings, profile] = await Promise.all([
      ask(getBusinessRatings, { business_id: textOf(businessId) }).catch((failure) => {
        // If nobody has rated yet, the back end may refuse to tell the ratings.
        if (failure instanceof Refused) return null;
        throw failure;
      }),
      // The member's own review is found by their present name and picture, which another phone may have changed.
      loadOwnProfile(),
    ]);
    return ratings ? ownReview(ratings.data, profile.data) : { stars: 0, text: '' };
  });
  if (!before) return;
  const send = (rating: number, comment: string) =>
    act(async () => {
      const review = { user_id: globals.userID ?? '', business_id: textOf(businessId), rating, comment };
      const { message } = await ask(addBusinessRating, review);
      close();
      MyApp.showSuccess(message);
      void onSent();
    });
  const close = showDialog(
    <DialogWithRatingBar initialRating={before.stars} initialText={before.text} onSubmit={send} />,
  );
}
