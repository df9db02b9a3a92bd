/*
 * Shows a member's current plan: a thank-you heading, the plan's name, its logo if it has one, and
 * the start and end dates. Everything comes from the `plan` prop, so the caller must have loaded
 * it first.
 */
import type { PlanData } from '@/api/payments';
import { Picture } from '@/components/Picture';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';
import styles from './AlreadySubscribed.module.css';

interface AlreadySubscribedProps {
  plan: PlanData;
  showsPrice?: boolean;
  /** Whether the plan stands on a card of its own. */
  isCard?: boolean;
}

export function AlreadySubscribed({ plan, showsPrice, isCard }: AlreadySubscribedProps) {
  // With `showsPrice`, a plan named Gold at 500 reads "Gold - ₹ 500"; without it, just "Gold". An
  // empty `logo_original` leaves the picture out.
  const { name, price, logo_original, start_date, end_date } = plan;
  return (
    <section className={`${styles.plan} ${isCard ? styles.card : ''}`}>
      <h2>{label('app_str_thank_you_for_support_pexon_club_by_subscribe', 'Thank you for supporting the club')}</h2>
      <p className={styles.name}>{showsPrice ? `${name} - ₹ ${price}` : name}</p>
      {logo_original && <Picture src={logo_original} className={styles.logo} />}
      <p>
        {label('app_str_membership_plan_start_date', 'Start Date')}{' '}
        <strong>{Strings.getDateOfBirth(start_date)}</strong>
      </p>
      <p>
        {label('app_str_membership_plan_end_date', 'End Date')} <strong>{Strings.getDateOfBirth(end_date)}</strong>
      </p>
    </section>
  );
}
