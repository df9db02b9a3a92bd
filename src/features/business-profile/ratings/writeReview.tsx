import { ask } from '@/api/ask';
import { addBusinessRating } from '@/api/businesses';
import { DialogWithRatingBar } from '@/components/dialogs/DialogWithRatingBar';
import { globals } from '@/core/globals';
import { act, MyApp } from '@/core/MyApp';
import { type Loose, textOf } from '@/core/record';
import { showDialog } from '@/navigation/RouteGenerator';

/** Asks for a rating and a review of a business or a place. The dialog stays, with its text, until they are sent. */
export function writeReview(businessId: Loose, onSent: () => unknown): void {
  const send = (rating: number, comment: string) =>
    act(async () => {
      const review = { user_id: globals.userID ?? '', business_id: textOf(businessId), rating, comment };
      const { message } = await ask(addBusinessRating, review);
      close();
      MyApp.showDone(message);
      void onSent();
    });
  const close = showDialog(<DialogWithRatingBar onSubmit={send} />);
}
