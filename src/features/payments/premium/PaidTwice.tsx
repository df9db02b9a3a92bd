import { Note } from '@/components/Note';
import { label } from '@/core/LanguageLabels';
import styles from './PaidTwice.module.css';
import { SupportContacts } from './SupportContacts';

/** Tells a member with a plan that money for another one may have arrived, too, and whom to ask about it. */
export const PaidTwice = () => (
  <>
    <div className={styles.note}>
      <Note>
        {label('app_str_plan_paid_twice', 'You may have paid for another plan, too. Please ask the club about it.')}
      </Note>
    </div>
    <SupportContacts />
  </>
);
