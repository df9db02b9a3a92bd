import { useEffect, useRef, useState } from 'react';
import type { GetAppUpdateStatus } from '../../api/start';
import {
  AppUpdateDialog,
  ForceUpdateDialog,
  NoInternetDialog,
  RetryDialog,
} from '../../components/dialogs/startDialogs';
import { SocialButton } from '../../components/SocialButton';
import { AssetPath } from '../../core/AssetPath';
import { useCubit } from '../../core/Cubit';
import { globals } from '../../core/globals';
import { LanguageLabels, label } from '../../core/LanguageLabels';
import { LocalDatabase } from '../../core/LocalDatabase';
import { MyApp } from '../../core/MyApp';
import { Pref } from '../../core/Pref';
import { isOn, numberOf, textOf } from '../../core/record';
import { byFlavour, settings } from '../../core/settings';
import { ChooseLanguageScreen, LoginScreen } from '../../features/authentication';
import { isSignedIn } from '../../features/authentication/shared';
import { DashboardScreen } from '../../features/dashboard';
import { ViewGroup } from '../../features/group-page';
import { useStack } from '../../navigation/hooks';
import { rootStack } from '../../navigation/PageStack';
import { RouteGenerator, showDialog } from '../../navigation/RouteGenerator';
import { isIOS, packageInfo } from '../../platform/device';
import { exitApp } from '../../platform/lifecycle';
import { openOutside } from '../../platform/links';
import { onNativeCall } from '../../platform/nativeCalls';
import { SplashCubit, type SplashState } from './SplashCubit';
import styles from './SplashScreen.module.css';
import { storeLabels } from './storeLabels';

/** Opens a group that the phone's own code asks for, while a member is signed in. */
let nativeCallsHeard = false;
function hearNativeCalls(): void {
  if (nativeCallsHeard) return;
  nativeCallsHeard = true;
  onNativeCall(async ({ id }) => {
    if (await isSignedIn()) RouteGenerator.newPageWithouName(rootStack, <ViewGroup groupId={textOf(id)} />);
  });
}

/** The version as the back end counts it. */
async function readVersion(): Promise<string> {
  const { version, buildNumber } = await packageInfo();
  globals.currentAppVersion = version;
  return isIOS ? version.replaceAll('.', '') + buildNumber : buildNumber;
}

async function openStore(): Promise<void> {
  const page = byFlavour(settings.storePages, globals.application_id)?.[isIOS ? 'ios' : 'android'] ?? '';
  if (await openOutside(page)) await exitApp();
}

async function nextScreen() {
  globals.term_condition_url = label('app_str_url_terms_condition', globals.term_condition_url);
  if (await isSignedIn()) return <DashboardScreen isFromRegistration={false} />;
  if (!(await Pref.getBool(Pref.firstTimeOpen, true))) return <LoginScreen />;
  await Pref.setBool(Pref.firstTimeOpen, false);
  return <ChooseLanguageScreen />;
}

/** Shows the flavour's picture while the start is prepared, then gives way to the first screen. */
export function SplashScreen() {
  const stack = useStack();
  const [stalled, setStalled] = useState(false);
  const storing = useRef(Promise.resolve());
  const [cubit] = useCubit<SplashState, SplashCubit>(() => new SplashCubit(), react);

  function react(state: SplashState): void {
    if (state.name === 'AppUpdateState') void followUpdateStatus(state.model);
    if (state.name === 'LanguageState') storing.current = storeLabels(state.model);
    if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    if (state.name === 'StalledState') offerRetry(state.reason);
  }

  async function ask(): Promise<void> {
    setStalled(false);
    const version = await readVersion();
    await cubit.getApiBaseUrl(version);
    await cubit.getAppUpdateStatus(version);
  }

  function offerRetry(reason: string | null): void {
    setStalled(true);
    const retry = () => {
      close();
      void ask();
    };
    const close = showDialog(
      reason === null ? <NoInternetDialog onRetry={retry} /> : <RetryDialog title={reason} onRetry={retry} />,
      { dismissible: false },
    );
  }

  async function followUpdateStatus({ data }: GetAppUpdateStatus): Promise<void> {
    const version = textOf(data?.languageLabelsVersion);
    const isCurrent = numberOf(version) === numberOf(await Pref.getString(Pref.languageLabelsVersion));
    if (!isCurrent || label('app_str_home_tab_search') === '') {
      const before = storing.current;
      await cubit.getLanguageLabels();
      await storing.current;
      // Kept only with the sets that it belongs to, so that a failed refresh is made up for at the next start.
      if (storing.current !== before) await Pref.setString(Pref.languageLabelsVersion, version);
    }
    if (isOn(data?.appUpdate)) offerUpdate(isOn(data?.forceUpdate));
    else await leave();
  }

  function offerUpdate(forced: boolean): void {
    const texts = {
      title: label('app_str_dialog_update_available_title', 'Update available'),
      updateText: label('app_str_dialog_update_available_positive_button_label', 'Update'),
    };
    if (forced) {
      const message = label('app_str_dialog_update_available_message', 'Please update to go on.');
      showDialog(<ForceUpdateDialog {...texts} message={message} onUpdate={openStore} />, { dismissible: false });
      return;
    }
    const close = showDialog(
      <AppUpdateDialog
        {...texts}
        message={label('app_str_dialog_update_message', 'A new version is ready.')}
        laterText={label('app_str_dialog_update_available_negative_button_label', 'Later')}
        onUpdate={() => void openStore().then(goOn)}
        onLater={goOn}
      />,
      { dismissible: false },
    );
    function goOn() {
      close();
      void leave();
    }
  }

  async function leave(): Promise<void> {
    RouteGenerator.newPageReplacement(stack, await nextScreen());
    // Opened once the first screen stands, which needs nothing from it: starting SQLite takes a while.
    setTimeout(() => new LocalDatabase().load(), 500);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the start runs once for each splash
  useEffect(() => {
    hearNativeCalls();
    void Pref.setString(Pref.nearByBusinessData, '');
    void Pref.setString(Pref.verifiedBusinessData, '');
    void Pref.setBool(Pref.closeIconRequestButton, true);
    void LanguageLabels.setGlobalLanguageLabels().then(ask);
    // Fetched while the back end is asked.
    void isSignedIn().then((signedIn) => (signedIn ? DashboardScreen : LoginScreen).preload().catch(() => {}));
  }, []);

  return (
    <div className={styles.splash}>
      <img src={AssetPath.kaka_image} alt={globals.app_name} />
      {stalled && (
        <div className={styles.retry}>
          <SocialButton text={label('app_str_retry', 'Retry')} onClick={ask} />
        </div>
      )}
    </div>
  );
}
