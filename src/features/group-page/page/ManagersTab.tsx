import type { SiteMember } from '@/api/groupPage';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { Person } from '@/features/profile/shared';
import { LetterButton } from '../members/ContactButtons';
import styles from './ManagersTab.module.css';
import type { OpenedGroup } from './useGroup';

/** Who runs the group beside its creator. */
export function ManagersTab({ opened: { group, members } }: { opened: OpenedGroup }) {
  return (
    <LoadedPage page={members} placeholder={<LoadBusinessListing />}>
      {({ managements }) =>
        managements.length === 0 ? (
          <NoDataFound />
        ) : (
          <ul className={styles.managers}>
            {managements.map((manager) => (
              <li key={manager.id}>
                <Person person={manager} lines={[officesOf(manager)]}>
                  <LetterButton person={manager} group={group} />
                </Person>
              </li>
            ))}
          </ul>
        )
      }
    </LoadedPage>
  );
}

const officesOf = ({ role_name, designation_name }: SiteMember) =>
  [role_name, designation_name].filter(Boolean).join(' | ');
