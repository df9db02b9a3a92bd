import { InfoDialog } from '@/components/dialogs/commonDialogs';
import { failureText } from '@/core/failures';
import { GivenUp } from '@/core/GivenUp';
import { label } from '@/core/LanguageLabels';
import { withLoading } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';

/** Shows a message until the host taps OK. At the door, one that goes by itself is easily missed. */
export function tell(message: string, callback?: () => void): void {
  showDialog(<InfoDialog message={message} buttonText={label('app_str_ok', 'OK')} />, { callback });
}

/** Covers the screen during a request, and returns its reply. Null if there is none; the host is told why. */
export async function replyOrTell<T>(...request: Parameters<typeof withLoading<T>>): Promise<T | null> {
  try {
    return await withLoading(...request);
  } catch (error) {
    if (!(error instanceof GivenUp)) tell(failureText(error));
    return null;
  }
}
