import type { Problem } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import { parse, record, texts } from '@/core/record';

/** Who is asked: everybody whom none of it leaves out. */
export interface TargetAudience {
  pincode: readonly string[];
  city: readonly string[];
  state: readonly string[];
  gender: string;
  /** Such as "18-25". */
  age_group: readonly string[];
  user_type: string;
  business_category: readonly string[];
}

const stored = record(texts('pincode', 'city', 'state', 'gender', 'age_group', 'user_type', 'business_category'));
const NOTHING = stored({});

/** As they were put together, blanks too, so that an untouched audience goes back as it came. */
const entriesIn = (joined: string): string[] => (joined === '' ? [] : joined.split(','));

/** Reads the JSON text of a stored survey; an empty one asks everybody. */
export function targetAudienceIn(text: string): TargetAudience {
  const { gender, user_type, ...lists } = parse(text, stored) ?? NOTHING;
  return {
    gender,
    user_type,
    pincode: entriesIn(lists.pincode),
    city: entriesIn(lists.city),
    state: entriesIn(lists.state),
    age_group: entriesIn(lists.age_group),
    business_category: entriesIn(lists.business_category),
  };
}

export const EVERYBODY = targetAudienceIn('');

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

/** What stands in the boxes of the page, but was not added yet. */
export interface Typed {
  pincode: string;
  youngest: string;
  oldest: string;
}
export const NOTHING_TYPED: Typed = { pincode: '', youngest: '', oldest: '' };

/** The lists together with what was typed for them. */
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
    label('app_str_invalid_age_group', 'Minimum age cannot be greater then maximum age')
  );
}
