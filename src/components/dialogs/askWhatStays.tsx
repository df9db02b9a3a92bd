import { flushSync } from 'react-dom';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import { AlertDialog } from './AlertDialog';

const MOST_LETTERS = 200;

/**
 * Shows what another device has `saved` while the member changed the same, and asks whether to replace that. `onAnswer`
 * isn't called if they go back.
 */
export function askWhatStays(saved: string, onAnswer: (isReplaced: boolean) => unknown): void {
  const answer = (isReplaced: boolean) => () => {
    flushSync(() => close());
    void onAnswer(isReplaced);
  };
  const shown = saved.length > MOST_LETTERS ? `${saved.slice(0, MOST_LETTERS)}…` : saved;
  const close = showDialog(
    <AlertDialog
      actions={[
        { text: label('app_str_keep_other_change', 'Keep it'), run: answer(false) },
        { text: label('app_str_replace', 'Replace'), run: answer(true), destructive: true },
      ]}
    >
      {saved === ''
        ? label('app_str_replace_other_removal', 'Another device has emptied this meanwhile. Replace that?')
        : label(
            'app_str_replace_other_change',
            'Another device has changed this meanwhile: {saved}. Replace that?',
          ).replace('{saved}', () => shown)}
    </AlertDialog>,
  );
}
