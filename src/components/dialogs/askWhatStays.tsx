import { flushSync } from 'react-dom';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import { AlertDialog } from './AlertDialog';

const MOST_LETTERS = 150;
/** How many letters before the first difference are shown. */
const BEFORE = 30;

/** Returns the part of a text in which it differs from another one, in quotes; "nothing" for an empty text. */
function differenceIn(text: string, other: string): string {
  if (text === '') return label('app_str_nothing_written', 'nothing');
  let same = 0;
  while (same < text.length && text[same] === other[same]) same += 1;
  const near = text.length > MOST_LETTERS ? Math.max(0, same - BEFORE) : 0;
  // Begins with a whole word: the signs of Hindi and Gujarati can't stand without the letter before them.
  const start = near && Math.max(text.lastIndexOf(' ', near) + 1, near - BEFORE);
  const end = start + MOST_LETTERS;
  return `“${start > 0 ? '…' : ''}${text.slice(start, end)}${text.length > end ? '…' : ''}”`;
}

/**
 * Shows what another device has `saved` while the member changed the same, and asks whether to replace that by their
 * `own`. `onAnswer` isn't called if they go back.
 */
export function askWhatStays(saved: string, own: string, onAnswer: (isReplaced: boolean) => unknown): void {
  const answer = (isReplaced: boolean) => () => {
    flushSync(() => close());
    void onAnswer(isReplaced);
  };
  const close = showDialog(
    <AlertDialog
      actions={[
        { text: label('app_str_keep_other_change', 'Keep it'), run: answer(false) },
        { text: label('app_str_replace', 'Replace'), run: answer(true), destructive: true },
      ]}
    >
      {label(
        'app_str_replace_other_change',
        'Another device has changed this meanwhile: {saved}. Replace it with what you have: {own}?',
      )
        .replace('{saved}', () => differenceIn(saved, own))
        .replace('{own}', () => differenceIn(own, saved))}
    </AlertDialog>,
  );
}
