import { label } from './LanguageLabels';
import { Validations } from './Validations';

/**
 * Returns what to tell the member about a web address: null if it's right or empty, a hint if only "https://" is
 * missing, and `wrong` for anything else.
 */
export function linkProblem(
  address: string,
  wrong = label('app_str_invalid_url', 'Please enter valid url'),
): string | null {
  const problemOf = (text: string) => Validations.validateSocailProfileURL.problem(text, { isBlank: true, msg: wrong });
  if (problemOf(address) === null) return null;
  return (
    problemOf(`https://${address}`) ??
    label('app_str_use_https_in_url', 'URL is not valid. Please use http or https with URL.')
  );
}
