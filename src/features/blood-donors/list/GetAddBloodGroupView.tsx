/*
 * Shows a short notice with one button and leaves to the parent, through `onUpdate`, what a tap
 * does; whether the notice is needed at all is decided by whoever renders it.
 */
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import styles from './GetAddBloodGroupView.module.css';

/** Asks members who haven't told their blood group for it. */
export function GetAddBloodGroupView({ onUpdate }: { onUpdate: () => void }) {
  return (
    <section className={styles.view}>
      <p>
        {label(
          'app_str_user_blood_group_alert',
          'We can show you a list of relevant donors according to your blood group. You have not updated your blood group in your profile yet.',
        )}
      </p>
      <PillButton onClick={onUpdate}>{label('app_str_update_now', 'Update Now')}</PillButton>
    </section>
  );
}
