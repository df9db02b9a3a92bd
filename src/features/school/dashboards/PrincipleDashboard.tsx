/*
 * Loads the names of the classes and draws each as a button to the tasks of that class. All names
 * arrive in one request, so "View all" only changes local state and loads nothing. Loading is left
 * to the `Dashboard` frame, which calls the function given as its child once there is data.
 */
import { ChevronRight } from 'lucide-react';
import { useState } from 'react';
import type { Site } from '@/api/groups';
import { PillButton } from '@/components/PillButton';
import { RowList } from '@/components/RowList';
import { useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';
import { useOpenPage } from '@/navigation/hooks';
import { loadCatalogue } from '../catalogue';
import { PrinciplesTask } from '../tasks/PrinciplesTask';
import { Dashboard } from './Dashboard';
import styles from './Dashboard.module.css';

/** The number of classes shown at first. */
const FEW = 4;

/** All classes of a school, each leading to its tasks. */
export function PrincipleDashboard({ group }: { group: Site }) {
  const openPage = useOpenPage();
  // The key is the same for all groups, as `loadCatalogue` sends no group id either.
  const page = useLoad('catalogue', loadCatalogue);
  // Goes from false to true and never back while the dashboard stands. With six classes, indexes 0
  // to 3 are drawn at first; then index 4 is mounted and takes the focus, which `autoFocus` gives
  // only on mounting.
  const [showsAll, setShowsAll] = useState(false);
  // Stands above the list and also before each name, as in "Class 4A".
  const heading = label('app_str_class', 'Class');
  const openTasks = (name: string) => openPage(<PrinciplesTask siteId={group.id} schoolClass={name} />);
  // The designation goes into the title through a function, because `replace` would interpret
  // patterns such as `$&` in a plain string. It is put in lower case first, so that "PRINCIPAL"
  // becomes "Principal".
  return (
    <Dashboard
      title={label('app_str_dashboard_of', '{name} dashboard').replace('{name}', () =>
        choiceText(Strings.getFirstLatterCap(group.designation_name.toLowerCase())),
      )}
      picture={AssetPath.image_school}
      heading={heading}
      page={page}
    >
      {({ classes }) =>
        classes.length === 0 ? (
          <p className={styles.none}>{label('app_str_no_data_found', 'No data found')}</p>
        ) : (
          <div className={styles.classes}>
            <RowList>
              {classes.slice(0, showsAll ? undefined : FEW).map((name, index) => (
                <li key={name}>
                  {/* biome-ignore lint/a11y/noAutofocus: it takes the focus over from "View all", which goes */}
                  <button type="button" autoFocus={index === FEW} onClick={() => openTasks(name)}>
                    <span>
                      {heading} {name}
                    </span>
                    <ChevronRight size={20} aria-hidden="true" />
                  </button>
                </li>
              ))}
            </RowList>
            {classes.length > FEW && !showsAll && (
              <PillButton className={styles.all} onClick={() => setShowsAll(true)}>
                {label('app_str_view_all', 'View all')}
              </PillButton>
            )}
          </div>
        )
      }
    </Dashboard>
  );
}
