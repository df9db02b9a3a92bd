import { label } from '@/core/LanguageLabels';

/** Returns names as "Vikram Rathod and 2 others". */
export function taggedNames(members: readonly { name: string }[]): string {
  const [first, ...others] = members;
  if (!first) return '';
  if (others.length === 0) return first.name;
  const word = others.length === 1 ? label('app_str_other', 'Other').toLowerCase() : label('app_str_others', 'others');
  return `${first.name} ${label('app_str_end', 'and')} ${others.length} ${word}`;
}
