import { label } from './LanguageLabels';
import { type Loose, textOf } from './record';

/** A failure that says what happened in words for the member. */
export class Failure extends Error {}

/** Returns what to say after a success: the back end's message, or "Done". */
export const successText = (message: Loose): string => textOf(message) || label('app_str_done', 'Done');

export const noConnectionText = (): string =>
  label('app_str_no_connection', 'No connection. Please check your internet and try again.');

/** Returns the message of any failure for the member. It is never empty. */
export function failureText(error: unknown): string {
  const own = error instanceof Failure ? error.message : '';
  return own || label('app_str_something_went_wrong', 'Something went wrong. Please try again.');
}
