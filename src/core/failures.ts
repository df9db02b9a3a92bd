import { label } from './LanguageLabels';

/** A failure that says what happened in words for the member. */
export class Failure extends Error {}

/** The message of any failure, for the member; never an empty one. */
export function failureText(error: unknown): string {
  const own = error instanceof Failure ? error.message : '';
  return own || label('app_str_something_went_wrong', 'Something went wrong. Please try again.');
}
