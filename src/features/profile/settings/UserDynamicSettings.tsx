import { ChevronRight } from 'lucide-react';
import { ask } from '@/api/ask';
import { getUserDynamicSettings, type SettingData, saveDyanmicSettings } from '@/api/profile';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { SwitchRow } from '@/components/fields';
import { LoadedPage } from '@/components/LoadedPage';
import { Parts } from '@/components/Parts';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { useEdits } from '@/components/useEdits';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { choiceText } from '@/core/choiceText';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { pictureStaysText, settingGroups } from '../record/privacy';
import { AccountDeleteDialog } from './AccountDeleteDialog';
import { BlockedUserList } from './BlockedUserList';
import styles from './UserDynamicSettings.module.css';

const readable = (key: string) => choiceText(key.replaceAll('_', ' '));
const nameOf = ({ setting_key, dynamic_setting_id }: SettingData) => `${dynamic_setting_id} ${setting_key}`;

const loadGroups = async () =>
  settingGroups((await ask(getUserDynamicSettings, { application_id: globals.application_id })).data);

/** Returns whether each switch is on, by `nameOf`. */
const switchesOf = (groups: Awaited<ReturnType<typeof loadGroups>>): Record<string, boolean> =>
  Object.fromEntries(groups.flatMap(({ setting_data }) => setting_data.map((one) => [nameOf(one), one.value])));

/**
 * The member's settings: switches for what others may see, the list of blocked members, and the button to delete the
 * account.
 */
export function UserDynamicSettings() {
  const close = useClose();
  const page = useLoad('', loadGroups);
  const { data: groups } = page;
  const { draft, change, hasChanges, onTopOf } = useEdits(switchesOf(groups ?? []));
  const isOn = (setting: SettingData) => draft[nameOf(setting)]!;
  const turn = (setting: SettingData) => change({ [nameOf(setting)]: !isOn(setting) });
  useUnsavedChanges(hasChanges);

  const save = () =>
    act(async () => {
      // All switches are sent, so they are loaded first: another device may have changed some since the page was
      // opened.
      const now = await loadGroups();
      const switches = onTopOf(switchesOf(now));
      const settings = now.flatMap(({ setting_data }) => setting_data);
      await ask(saveDyanmicSettings, {
        setting_data: settings.map((setting) => ({ ...setting, value: switches[nameOf(setting)]! })),
      });
      close();
    });

  return (
    <Screen
      title={label('app_str_settings', 'Settings')}
      actions={groups && <AppBarActionButton text={label('app_str_save', 'Save')} onClick={save} />}
    >
      <LoadedPage page={page} placeholder={<LoadSwitches />}>
        {(all) => (
          <Parts items={all}>
            {(shown) =>
              shown.map(({ setting_name, setting_data }) => (
                <section key={setting_name} className={styles.section}>
                  <h2>{readable(setting_name)}</h2>
                  <Parts items={setting_data}>
                    {(rows) =>
                      rows.map((setting) => (
                        <SwitchRow
                          key={setting.setting_key}
                          text={readable(setting.setting_key)}
                          note={
                            setting.setting_key === 'profile_picture' && !isOn(setting) ? pictureStaysText() : undefined
                          }
                          isOn={isOn(setting)}
                          onChange={() => turn(setting)}
                        />
                      ))
                    }
                  </Parts>
                </section>
              ))
            }
          </Parts>
        )}
      </LoadedPage>
      {/* These entries wait for the switches, which would otherwise push them down. */}
      {(groups || page.failure !== null) && <FixedEntries />}
    </Screen>
  );
}

function FixedEntries() {
  const openPage = useOpenPage();
  return (
    <>
      <section className={styles.section}>
        <h2>{label('app_str_privacy,', 'Privacy')}</h2>
        <button type="button" className={styles.blocked} onClick={() => openPage(<BlockedUserList />)}>
          {label('app_str_blocked_accounts,', 'Blocked Accounts')}
          <ChevronRight size={20} aria-hidden="true" />
        </button>
      </section>
      <button type="button" className={styles.delete} onClick={() => showSheet(<AccountDeleteDialog />)}>
        {label('app_str_delete_my_acc', 'Delete my account')}
      </button>
    </>
  );
}

const LoadSwitches = () => (
  <>
    <div className={styles.section} aria-hidden="true">
      <h2>&nbsp;</h2>
    </div>
    <LoadTexts />
  </>
);
