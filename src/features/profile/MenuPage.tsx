import { useState } from 'react';
import { Panel } from '@/components/Panel';
import { Picture } from '@/components/Picture';
import { useLoad } from '@/components/useLoad';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { jobVisible, newsVisible, rewardVisible } from '@/features/dashboard/shared';
import { HiddenSwitch } from '@/features/notifications/shared';
import { useClose } from '@/navigation/hooks';
import { packageInfo } from '@/platform/device';
import styles from './MenuPage.module.css';
import { type MenuModel, menuEntries } from './MenuPageEntries';
import { MenuPageHeader } from './MenuPageHeader';

/** The entry that was tapped last. It stands out when the menu is opened again. */
const selectedEntry = memberValue(0);

/** The side menu: the signed-in member, and buttons for all that the club offers. */
export function MenuPage() {
  const close = useClose();
  const selected = useObservable(selectedEntry);
  // What is offered stays the same while the menu is open: a new entry would move the others away from the finger.
  const [offered] = useState(() => ({
    hasNews: newsVisible.value === true,
    hasRewards: rewardVisible.value,
    hasJobs: jobVisible.value,
  }));
  const entries = menuEntries(offered);
  const { data: app } = useLoad(null, packageInfo);

  function choose({ id, leavesMenu, open }: MenuModel): void {
    selectedEntry.set(id);
    if (leavesMenu) close();
    open?.();
  }

  return (
    <Panel role="dialog" className={styles.menu} aria-label={label('app_str_menu', 'Menu')}>
      <MenuPageHeader />
      <ul className={styles.entries}>
        {entries.map((entry) => (
          <li key={entry.id}>
            <button type="button" aria-current={entry.id === selected || undefined} onClick={() => choose(entry)}>
              <entry.Icon />
              {entry.text}
            </button>
          </li>
        ))}
      </ul>
      <footer>
        <Picture src={AssetPath.logo_new_white} className={styles.logo} />
        {app && (
          <HiddenSwitch>
            V{app.version} ({app.buildNumber})
          </HiddenSwitch>
        )}
      </footer>
    </Panel>
  );
}
