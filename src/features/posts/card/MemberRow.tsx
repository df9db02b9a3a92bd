/*
 * Shows a member with portrait, name and, if there is one, business. Name and business are
 * separate buttons, each opening its page on the stack that the row stands in. A member without an
 * id has no profile to open and appears as plain text with a label.
 */
import type { User } from '@/api/posts';
import { Portrait } from '@/components/Portrait';
import { label } from '@/core/LanguageLabels';
import { openBusiness } from '@/features/directory/shared';
import { UserProfileTab } from '@/features/profile';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './MemberRow.module.css';

interface MemberRowProps {
  user: User;
  /** Comes before the member's business opens. */
  onBusiness?: () => void;
}

/** Somebody who likes a post or is named with it: a tap opens their profile, one on their business that. */
export function MemberRow({ user, onBusiness }: MemberRowProps) {
  const stack = useStack();
  const { id, name, profile_url, singlebusiness: business } = user;
  // Both an empty id and "0" mean that there is no business, so "0" hides the button and "12"
  // shows it.
  const hasBusiness = !['', '0'].includes(business.id);
  const openProfile = () => RouteGenerator.newPageWithouName(stack, <UserProfileTab userId={id} />);
  function openTheirBusiness(): void {
    // Runs first, so that whoever shows the row can still react, for instance by closing itself,
    // before the new page is opened.
    onBusiness?.();
    openBusiness(stack, business);
  }
  return (
    <div className={styles.member}>
      <Portrait src={profile_url} size={56} />
      <div>
        {id === '' ? (
          <span className={styles.name}>{label('app_str_former_member', 'Former member')}</span>
        ) : (
          <button type="button" className={styles.name} onClick={openProfile}>
            {name}
          </button>
        )}
        {hasBusiness && (
          <button type="button" className={styles.business} onClick={openTheirBusiness}>
            {business.name}
          </button>
        )}
      </div>
    </div>
  );
}
