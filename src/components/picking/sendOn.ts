import { failureText } from '@/core/failures';
import { GivenUp } from '@/core/GivenUp';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { askBeforeUnload } from '@/platform/lifecycle';

/**
 * Sends a picture, for which members needn't wait. `wait` covers the screen meanwhile. If they go back instead, they
 * read that it is still on its way, and `unsent` if it fails after all: by then they may be on any page.
 */
export async function sendOn(request: Promise<unknown>, wait: () => Promise<boolean>, unsent: string): Promise<void> {
  let isOver = false;
  const outcome = request.then(
    () => null,
    (failure: unknown) => ({ failure }),
  );
  void outcome.then(() => {
    isOver = true;
  });
  if ((await wait()) || isOver) return;
  const onItsWay = label(
    'app_str_still_being_sent',
    'This is still being sent. Please keep the app open until it is saved.',
  );
  MyApp.showSuccess(onItsWay);
  const endQuestion = askBeforeUnload();
  const end = await outcome;
  endQuestion();
  MyApp.removeMessage(onItsWay);
  if (end && !(end.failure instanceof GivenUp)) MyApp.showSnackBar(`${unsent} ${failureText(end.failure)}`);
}
