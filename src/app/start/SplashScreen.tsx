import { useEffect } from 'react';
import type { GetAppUpdateStatus } from '@/api/start';
import { SocialButton } from '@/components/SocialButton';
import { Spinner } from '@/components/Spinner';
import { AssetPath } from '@/core/AssetPath';
import { useCubit } from '@/core/Cubit';
import { globals } from '@/core/globals';
import { LanguageLabels, label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { isOn, numberOf, textOf } from '@/core/record';
import { ChooseLanguageScreen, LoginScreen } from '@/features/authentication';
import { isSignedIn } from '@/features/authentication/shared';
import { DashboardScreen } from '@/features/dashboard';
import { useOnTop, useReplace } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { isIOS, packageInfo } from '@/platform/device';
import { fetchFirstScreen, startTheRest } from './fetching';
import { offerUpdate } from './offerUpdate';
import { SplashCubit, type SplashState } from './SplashCubit';
import styles from './SplashScreen.module.css';
import { NoInternetDialog, RetryDialog } from './startDialogs';

/** The version as the back end counts it. */
async function readVersion(): Promise<string> {
  const { version, buildNumber } = await packageInfo();
  globals.currentAppVersion = version;
  return isIOS ? version.replaceAll('.', '') + buildNumber : buildNumber;
}

const hasLabels = (): boolean => label('app_str_home_tab_search') !== '';

async function areLabelsCurrent(version: string): Promise<boolean> {
  return hasLabels() && numberOf(version) === numberOf(await Pref.getString(Pref.languageLabelsVersion));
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
    await Promise.all([
      cubit.getApiBaseUrl(version),
      LanguageLabels.setGlobalLanguageLabels().then(() => cubit.expectUpdateStatus(version)),
    ]);
    // A first visit needs them whatever their version is.
    if (!hasLabels()) cubit.expectLanguageLabels();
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
    startTheRest();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the start runs once for each splash
  useEffect(() => {
    void Pref.setString(Pref.nearByBusinessData, '');
    void Pref.setString(Pref.verifiedBusinessData, '');
    void Pref.setBool(Pref.closeIconRequestButton, true);
    void ask();
    fetchFirstScreen().catch(() => {});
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
