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
  /** Has no id once they have left the club. */
  person: Pick<User, 'id' | 'name' | 'profile_url'> & { singlebusiness: Pick<User['singlebusiness'], 'id' | 'name'> };
  /** What else is told of them; nothing is shown for an empty one. */
  lines?: readonly string[];
  /** Comes before their business opens. */
  onBusiness?: () => void;
  /** Buttons at the end of the row. */
  children?: ReactNode;
}

/** Somebody in a list: a tap opens their profile, one on their business that. */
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
