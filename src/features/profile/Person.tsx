import type { ReactNode } from 'react';
import type { User } from '@/api/posts';
import { Portrait } from '@/components/Portrait';
import { RowButton } from '@/components/RowButton';
import { label } from '@/core/LanguageLabels';
import { openBusiness } from '@/features/directory/shared';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { UserProfileTab } from '.';
import styles from './Person.module.css';

interface PersonProps {
  /** The member. Without an id, they have left the club. */
  person: Pick<User, 'id' | 'name' | 'profile_url'> & { singlebusiness: Pick<User['singlebusiness'], 'id' | 'name'> };
  /** Further lines about them. Empty ones are left out. */
  lines?: readonly string[];
  /** Called before their business opens. */
  onBusiness?: () => void;
  /** Buttons at the end of the row. */
  children?: ReactNode;
}

/** A member in a list. A tap opens their profile, or their business if it is on that. */
export function Person({ person, lines = [], onBusiness, children }: PersonProps) {
  const stack = useStack();
  const { id, name, profile_url, singlebusiness: business } = person;
  const hasBusiness = !['', '0'].includes(business.id);
  function openProfile(): void {
    void lightHaptic();
    RouteGenerator.newPageWithouName(stack, <UserProfileTab userId={id} />);
  }
  function openTheirBusiness(): void {
    onBusiness?.();
    openBusiness(stack, business);
  }
  return (
    <div className={styles.person}>
      <Portrait src={profile_url} />
      <div className={styles.texts}>
        {id === '' ? (
          <span className={styles.name}>{label('app_str_former_member', 'Former member')}</span>
        ) : (
          <RowButton className={styles.name} onClick={openProfile}>
            {name}
          </RowButton>
        )}
        {hasBusiness && (
          <button type="button" className={styles.business} onClick={openTheirBusiness}>
            {business.name}
          </button>
        )}
        {lines.map((line) => line !== '' && <p key={line}>{line}</p>)}
      </div>
      {children && <div className={styles.buttons}>{children}</div>}
    </div>
  );
}
