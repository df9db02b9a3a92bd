import { type Loose, textOf } from '@/core/record';

const words = (text: Loose | undefined): string => textOf(text).replace(/\s+/g, ' ').trim();

/** Whether the back end has this text: on the way, blanks and line breaks change. */
export const isSameText = (stored: string, sent: Loose | undefined): boolean => words(stored) === words(sent);
