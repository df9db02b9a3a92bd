import type { Problem } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import { parse, type Read, type Reader, recordOrEmpty, textOf } from '@/core/record';

/** Splits a list where it was joined. Blanks stay, so that an untouched audience goes back as it came. */
const entries: Reader<readonly string[]> = (value) => (textOf(value) === '' ? [] : textOf(value).split(','));

const targetAudience = recordOrEmpty({
  pincode: entries,
  city: entries,
  state: entries,
  gender: textOf,
  /** Such as "18-25". */
  age_group: entries,
  user_type: textOf,
  business_category: entries,
});
/** Who may take part: everybody whom none of the values leaves out. */
export type TargetAudience = Read<typeof targetAudience>;
export const EVERYBODY = targetAudience({});

/** Reads the audience from the JSON text of a stored survey. */
export const targetAudienceIn = (text: string): TargetAudience => parse(text, targetAudience) ?? EVERYBODY;

export const targetAudienceToSend = (audience: TargetAudience) => ({
  pincode: audience.pincode.join(','),
  city: audience.city.join(','),
  state: audience.state.join(','),
  gender: audience.gender,
  age_group: audience.age_group.join(','),
  interested: '',
  all: '',
  user_type: audience.user_type,
  business_category: audience.business_category.join(','),
});

/** What was typed on the page, but not added yet. */
export interface Typed {
  pincode: string;
  youngest: string;
  oldest: string;
}
export const NOTHING_TYPED: Typed = { pincode: '', youngest: '', oldest: '' };

/** Both return the list together with what was typed for it. */
export const withPincode = ({ pincode }: TargetAudience, typed: Typed) =>
  typed.pincode === '' ? pincode : [...pincode, typed.pincode];
export const withAges = ({ age_group }: TargetAudience, { youngest, oldest }: Typed) =>
  youngest + oldest === '' ? age_group : [...age_group, `${youngest}-${oldest}`];

export const pincodeProblem = ({ pincode }: Typed): Problem =>
  pincode.length < 6 && label('app_str_empty_pincode', 'Please enter a pincode of 6 digits');

export function agesProblem({ youngest, oldest }: Typed): Problem {
  if (youngest === '' || oldest === '') return label('app_str_enter_age_group', 'Please enter both age group');
  return (
    Number(oldest) < Number(youngest) &&
    label('app_str_invalid_age_group', 'Minimum age cannot be greater than maximum age')
  );
}
