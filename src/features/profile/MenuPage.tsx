import { Info, Languages, LogOut, type LucideIcon } from 'lucide-react';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { LaguageSelectionDialog } from '@/components/dialogs/LaguageSelectionDialog';
import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { profileImage, username } from '@/core/member';
import { useObservable } from '@/core/observable';
import { Pref } from '@/core/Pref';
import { signOut } from '@/features/authentication/shared';
import { AboutUsPage } from '@/features/links';
import { HiddenSwitch } from '@/features/notifications/shared';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator, showDialog } from '@/navigation/RouteGenerator';
import styles from './MenuPage.module.css';

/** The side menu: who is signed in, and the way out. */
export function MenuPage() {
  const picture = useObservable(profileImage);
  const name = useObservable(username);
  return (
    <aside className={styles.menu} aria-label={label('app_str_menu', 'Menu')}>
      <header>
        <Picture src={picture} fallback={AssetPath.app_logo} className={styles.picture} />
        <p>{name}</p>
      </header>
      <Entry
        Icon={Languages}
        text={label('app_str_select_language', 'Select language')}
        onClick={async () => {
          const current = await Pref.getString(Pref.currentAppLanguage);
          showDialog(<LaguageSelectionDialog currentLanguage={current} />);
        }}
      />
      <Entry
        Icon={Info}
        text={label('app_str_about_us', 'About us')}
        onClick={() => RouteGenerator.newPageWithouName(rootStack, <AboutUsPage />)}
      />
      <Entry Icon={LogOut} text={label('app_str_logout', 'Log out')} onClick={askToSignOut} />
      <footer>
        <HiddenSwitch>
          {globals.app_name} {globals.currentAppVersion}
        </HiddenSwitch>
      </footer>
    </aside>
  );
}

function askToSignOut(): void {
  const title = label('app_str_dialog_logout_title', 'Log out');
  const close = showDialog(
    <AlertDialog
      title={title}
      actions={[
        { text: label('app_str_dialog_logout_negative_button_label', 'Cancel'), run: () => close() },
        { text: title, run: signOut, destructive: true },
      ]}
    >
      {label('app_str_dialog_logout_message', 'Are you sure you want to log out?')}
    </AlertDialog>,
  );
}

function Entry({ Icon, text, onClick }: { Icon: LucideIcon; text: string; onClick: () => void }) {
  return (
    <button type="button" className={styles.item} onClick={onClick}>
      <Icon size={20} />
      {text}
    </button>
  );
}
