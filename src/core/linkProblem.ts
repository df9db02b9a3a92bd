import { label } from './LanguageLabels';
import { Validations } from './Validations';

/** `wrong` for what is no address of a web page; those who only left out its beginning read what is missing. */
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
