import { Info, LogOut } from 'lucide-react';
import { Picture } from '../../components/Picture';
import { AssetPath } from '../../core/AssetPath';
import { globals } from '../../core/globals';
import { label } from '../../core/LanguageLabels';
import { useObservable } from '../../core/observable';
import { rootStack } from '../../navigation/PageStack';
import { RouteGenerator } from '../../navigation/RouteGenerator';
import { signOut } from '../authentication/shared';
import { profileImage, username } from '../dashboard/shared';
import { AboutUsPage } from '../links';
import { HiddenSwitch } from '../notifications/shared';
import styles from './MenuPage.module.css';

/** The side menu: who is signed in, and the way out. */
export function MenuPage() {
  const picture = useObservable(profileImage);
  const name = useObservable(username);
  return (
    <div className={styles.menu}>
      <header>
        <Picture src={picture} fallback={AssetPath.app_logo} className={styles.picture} />
        <p>{name}</p>
      </header>
      <button
        type="button"
        className={styles.item}
        onClick={() => RouteGenerator.newPageWithouName(rootStack, <AboutUsPage />)}
      >
        <Info size={20} />
        {label('app_str_about_us', 'About us')}
      </button>
      <button type="button" className={styles.item} onClick={signOut}>
        <LogOut size={20} />
        {label('app_str_logout', 'Log out')}
      </button>
      <footer>
        <HiddenSwitch>
          {globals.app_name} {globals.currentAppVersion}
        </HiddenSwitch>
      </footer>
    </div>
  );
}
