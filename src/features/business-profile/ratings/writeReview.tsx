import { ask, Refused } from '@/api/ask';
import { addBusinessRating, getBusinessRatings } from '@/api/businesses';
import { globals } from '@/core/globals';
import { act, fetched, MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { type Loose, textOf } from '@/core/record';
import { showDialog } from '@/navigation/RouteGenerator';
import { DialogWithRatingBar } from './DialogWithRatingBar';
import { ownReview } from './ownReview';

/**
 * Asks for a rating and a review of a business or a place. It replaces the member's earlier one, so it begins with
 * that, as the back end has it now. The dialog stays, with its text, until they are sent.
 */
export async function writeReview(businessId: Loose, onSent: () => unknown): Promise<void> {
  const before = await fetched(async () => {
    try {
      const { data } = await ask(getBusinessRatings, { business_id: textOf(businessId) });
      return ownReview(data, await Pref.getUserData().catch(() => null));
    } catch (failure) {
      // Where nobody has rated yet, there may be no ratings to tell of.
      if (failure instanceof Refused) return { stars: 0, text: '' };
      throw failure;
    }
  });
  if (!before) return;
  const send = (rating: number, comment: string) =>
    act(async () => {
      const review = { user_id: globals.userID ?? '', business_id: textOf(businessId), rating, comment };
      const { message } = await ask(addBusinessRating, review);
      close();
      MyApp.showDone(message);
      void onSent();
    });
  const close = showDialog(
    <DialogWithRatingBar initialRating={before.stars || undefined} initialText={before.text} onSubmit={send} />,
  );
}
