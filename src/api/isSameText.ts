import { type Loose, textOf } from '@/core/record';

const words = (text: Loose | undefined): string => textOf(text).replace(/\s+/g, ' ').trim();

/** Whether a stored text is the one that was sent: blanks and line breaks may have changed on the way. */
export const isSameText = (stored: string, sent: Loose | undefined): boolean => words(stored) === words(sent);
