import type { ReactNode } from 'react';
import type { SiteMember } from '@/api/groupPage';
import { Portrait } from '@/components/Portrait';
import { RowButton } from '@/components/RowButton';
import { openBusiness } from '@/features/directory/shared';
import { UserProfileTab } from '@/features/profile';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import styles from './Person.module.css';

interface PersonProps {
  person: Pick<SiteMember, 'id' | 'name' | 'profile_url' | 'singlebusiness'>;
  /** What else is told of them; nothing is shown for an empty one. */
  lines?: readonly string[];
  /** Buttons at the end of the row. */
  children?: ReactNode;
}

/** Somebody in a group: a tap opens their profile, one on their business that. */
export function Person({ person, lines = [], children }: PersonProps) {
  const stack = useStack();
  const { id, name, profile_url, singlebusiness: business } = person;
  function openProfile(): void {
    void lightHaptic();
    RouteGenerator.newPageWithouName(stack, <UserProfileTab userId={id} />);
  }
  return (
    <div className={styles.person}>
      <Portrait src={profile_url} />
      <div className={styles.texts}>
        <RowButton className={styles.name} onClick={openProfile}>
          {name}
        </RowButton>
        {business.id !== '' && (
          <button type="button" className={styles.business} onClick={() => openBusiness(stack, business)}>
            {business.name}
          </button>
        )}
        {lines.map((line) => line !== '' && <p key={line}>{line}</p>)}
      </div>
      {children && <div className={styles.buttons}>{children}</div>}
    </div>
  );
}
