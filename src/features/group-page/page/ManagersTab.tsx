/*
 * Lists the managers out of the members that were loaded for the whole group, so this tab sends no
 * request of its own. LoadedPage deals with the time before the data is there, and Parts passes on
 * the managers to be drawn. Each row names a person's offices and has a button to write to them.
 */
import type { SiteMember } from '@/api/groupPage';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { Parts } from '@/components/Parts';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { Person } from '@/features/profile/shared';
import { LetterButton } from '../members/ContactButtons';
import { LoadMembers } from '../members/LoadMembers';
import styles from './ManagersTab.module.css';
import type { OpenedGroup } from './useGroup';

/** The tab with those who run the group beside its creator. */
export function ManagersTab({ opened: { group, members } }: { opened: OpenedGroup }) {
  // Only managements is read here. The creator is a separate list in the same data and doesn't
  // appear, so a group run by its creator alone gets the hint.
  return (
    <LoadedPage page={members} placeholder={<LoadMembers />}>
      {({ managements }) =>
        managements.length === 0 ? (
          <NoDataFound hint={label('app_str_group_managers_hint', 'Those who help to run the group appear here.')} />
        ) : (
          <Parts items={managements}>
            {(shown) => (
              <ul className={styles.managers}>
                {shown.map((manager) => (
                  <li key={manager.id}>
                    <Person person={manager} lines={[officesOf(manager)]}>
                      <LetterButton person={manager} group={group} />
                    </Person>
                  </li>
                ))}
              </ul>
            )}
          </Parts>
        )
      }
    </LoadedPage>
  );
}

/**
 * Empty texts are dropped before joining, so that no separator stands alone: "Treasurer" and
 * "Teacher" become "Treasurer | Teacher", while "Treasurer" with an empty second text stays
 * "Treasurer".
 */
const officesOf = ({ role_name, designation_name }: SiteMember) =>
  [role_name, designation_name].map(choiceText).filter(Boolean).join(' | ');
