import { flushSync } from 'react-dom';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import { AlertDialog } from './AlertDialog';

const MOST_LETTERS = 150;
/** How many letters before the first difference are shown. */
const BEFORE = 30;

/** Returns the part of a text in which it differs from how it began, in quotes; "nothing" for an empty text. */
function changeIn(text: string, start: string): string {
  if (text === '') return label('app_str_nothing_written', 'nothing');
  let same = 0;
  while (same < text.length && text[same] === start[same]) same += 1;
  const near = text.length > MOST_LETTERS ? Math.max(0, same - BEFORE) : 0;
  // Begins with a whole word: the signs of Hindi and Gujarati can't stand without the letter before them.
  const first = near && Math.max(text.lastIndexOf(' ', near) + 1, near - BEFORE);
  const end = first + MOST_LETTERS;
  return `“${first > 0 ? '…' : ''}${text.slice(first, end)}${text.length > end ? '…' : ''}”`;
}

function questionAbout(saved: string, own: string): string {
  if (saved === own) {
    const text = 'Another device has changed the look of this text meanwhile. Replace it with what you have?';
    return label('app_str_replace_other_look', text);
  }
  if (saved === '') {
    const text = 'Another device has emptied this meanwhile. Replace that with what you have: {own}?';
    return label('app_str_replace_emptied', text);
  }
  const text = 'Another device has changed this meanwhile: {saved}. Replace it with what you have: {own}?';
  return label('app_str_replace_other_change', text);
}

interface Texts {
  /** What another device has saved. */
  saved: string;
  /** What the member has. */
  own: string;
  /** What both began with. */
  start: string;
}

/**
 * Shows what another device has saved while the member changed the same, and asks whether to replace that. `onAnswer`
 * isn't called if they go back.
 */
export function askWhatStays({ saved, own, start }: Texts, onAnswer: (isReplaced: boolean) => unknown): void {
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
      {questionAbout(saved, own)
        .replace('{saved}', () => changeIn(saved, start))
        .replace('{own}', () => changeIn(own, start))}
    </AlertDialog>,
  );
}
