import { useEffect } from 'react';
import type { GetAppUpdateStatus } from '@/api/start';
import { NoInternetDialog, RetryDialog } from '@/components/dialogs/startDialogs';
import { SocialButton } from '@/components/SocialButton';
import { Spinner } from '@/components/Spinner';
import { AssetPath } from '@/core/AssetPath';
import { useCubit } from '@/core/Cubit';
import { globals } from '@/core/globals';
import { LanguageLabels, label } from '@/core/LanguageLabels';
import { LocalDatabase } from '@/core/LocalDatabase';
import { MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { isOn, numberOf, textOf } from '@/core/record';
import { ChooseLanguageScreen, LoginScreen } from '@/features/authentication';
import { isSignedIn, reportEndedSessions } from '@/features/authentication/shared';
import { DashboardScreen } from '@/features/dashboard';
import { useOnTop, useReplace } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { isIOS, packageInfo } from '@/platform/device';
import { offerUpdate } from './offerUpdate';
import { SplashCubit, type SplashState } from './SplashCubit';
import styles from './SplashScreen.module.css';

/** The version as the back end counts it. */
async function readVersion(): Promise<string> {
  const { version, buildNumber } = await packageInfo();
  globals.currentAppVersion = version;
  return isIOS ? version.replaceAll('.', '') + buildNumber : buildNumber;
}

async function areLabelsCurrent(version: string): Promise<boolean> {
  const isNewest = numberOf(version) === numberOf(await Pref.getString(Pref.languageLabelsVersion));
  return isNewest && label('app_str_home_tab_search') !== '';
}

async function nextScreen() {
  globals.term_condition_url = label('app_str_url_terms_condition', globals.term_condition_url);
  if (await isSignedIn()) return <DashboardScreen isFromRegistration={false} />;
  if (!(await Pref.getBool(Pref.firstTimeOpen, true))) return <LoginScreen />;
  await Pref.setBool(Pref.firstTimeOpen, false);
  return <ChooseLanguageScreen />;
}

const fetchTypefaces = () => import('./otherScripts').catch(() => {});

/** Fetches the files of the next screen while the back end is asked. */
async function fetchNextScreen(): Promise<void> {
  const signedIn = await isSignedIn();
  if (!signedIn) new Image().src = AssetPath.login_logo;
  void (signedIn ? DashboardScreen : LoginScreen).preload().catch(() => {});
  if (!(await Pref.getBool(Pref.firstTimeOpen, true))) void fetchTypefaces();
}

/** A phone keeps its messages until somebody listens. */
async function listenToPushes(): Promise<void> {
  const { PushNotificationService } = await import('@/features/notifications/shared');
  PushNotificationService.setupInteractedMessage();
}

/** What the first screen can do without. Fetched before it, this would keep a slow phone waiting for another second. */
function fetchTheRest(): void {
  void fetchTypefaces();
  void reportEndedSessions();
  listenToPushes().catch(() => {});
  void new LocalDatabase().load();
}

/** Shows the flavour's picture while the start is prepared, then gives way to the first screen. */
export function SplashScreen() {
  const giveWayTo = useReplace();
  const isUncovered = useOnTop();
  const [cubit, state] = useCubit<SplashState, SplashCubit>(() => new SplashCubit(), react);

  function react(state: SplashState): void {
    if (state.name === 'AppUpdateState') void goOn(state.model);
    if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    if (state.name === 'StalledState') offerRetry(state.reason);
  }

  async function ask(): Promise<void> {
    const version = await readVersion();
    await Promise.all([cubit.getApiBaseUrl(version), LanguageLabels.setGlobalLanguageLabels()]);
    await cubit.getAppUpdateStatus(version);
  }

  function offerRetry(reason: string | null): void {
    const retry = () => {
      close();
      void ask();
    };
    const close = showDialog(
      reason === null ? <NoInternetDialog onRetry={retry} /> : <RetryDialog title={reason} onRetry={retry} />,
      { dismissible: false },
    );
  }

  async function goOn({ data }: GetAppUpdateStatus): Promise<void> {
    const version = textOf(data?.languageLabelsVersion);
    if (!(await areLabelsCurrent(version))) await cubit.getLanguageLabels(version);
    if (isOn(data?.appUpdate)) await offerUpdate(isOn(data?.forceUpdate));
    giveWayTo(await nextScreen());
    setTimeout(fetchTheRest, 500);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the start runs once for each splash
  useEffect(() => {
    void Pref.setString(Pref.nearByBusinessData, '');
    void Pref.setString(Pref.verifiedBusinessData, '');
    void Pref.setBool(Pref.closeIconRequestButton, true);
    void ask();
    void fetchNextScreen();
  }, []);

  return (
    <div className={styles.splash}>
      <img src={AssetPath.kaka_image} alt={globals.app_name} />
      {isUncovered &&
        (state.name === 'StalledState' ? (
          <div className={styles.retry}>
            <SocialButton text={label('app_str_retry', 'Retry')} onClick={ask} />
          </div>
        ) : (
          <div className={styles.waiting}>
            <Spinner />
          </div>
        ))}
    </div>
  );
}
