import { label } from '@/core/LanguageLabels';

export type Decision = 'rejected' | 'selected' | 'shortlisted';

type Decided = Record<'is_rejected' | 'is_selected' | 'is_short_listed', boolean>;

/** Returns the last decision on an application, or null for none. The back end still knows earlier ones, too. */
export function decisionOn({ is_rejected, is_selected, is_short_listed }: Decided): Decision | null {
  if (is_rejected) return 'rejected';
  if (is_selected) return 'selected';
  return is_short_listed ? 'shortlisted' : null;
}

/** Returns the word for an applicant after the decision. */
export function nameOf(decision: Decision): string {
  if (decision === 'rejected') return label('app_str_applicants_rejected', 'Rejected');
  if (decision === 'selected') return label('app_str_applicants_selected', 'Selected');
  return label('app_str_applicants_shortlisted', 'Shortlisted');
}
