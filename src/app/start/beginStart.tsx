import type { GetAppUpdateStatus } from '@/api/start';
import { globals } from '@/core/globals';
import { LanguageLabels, label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { isOn, numberOf, textOf } from '@/core/record';
import { ChooseLanguageScreen, LoginScreen } from '@/features/authentication';
import { isSignedIn } from '@/features/authentication/shared';
import { DashboardScreen } from '@/features/dashboard';
import { rootStack } from '@/navigation/PageStack';
import { showDialog } from '@/navigation/RouteGenerator';
import { isIOS, packageInfo } from '@/platform/device';
import { withTimeout } from '@/platform/withTimeout';
import { fetchFirstScreen, startTheRest } from './fetching';
import { offerUpdate } from './offerUpdate';
import { SplashCubit } from './SplashCubit';
import { SplashScreen } from './SplashScreen';
import { NoInternetDialog, RetryDialog } from './startDialogs';

/** Milliseconds to wait for the script of the first screen. */
const SCRIPT_TIMEOUT = 5000;

/** Returns the app's version as the back end counts it. */
async function readVersion(): Promise<string> {
  const { version, buildNumber } = await packageInfo();
  globals.currentAppVersion = version;
  return isIOS ? version.replaceAll('.', '') + buildNumber : buildNumber;
}

const hasLabels = (): boolean => label('app_str_home_tab_search') !== '';

async function areLabelsCurrent(version: string): Promise<boolean> {
  return hasLabels() && numberOf(version) === numberOf(await Pref.getString(Pref.languageLabelsVersion));
}

/** Reads the address of the club's terms, which comes with the texts. */
function readTermsAddress(): void {
  globals.term_condition_url = label('app_str_url_terms_condition', globals.term_condition_url);
}

async function nextScreen() {
  readTermsAddress();
  if (await isSignedIn()) return <DashboardScreen isFromRegistration={false} />;
  return (await Pref.getBool(Pref.firstTimeOpen, true)) ? <ChooseLanguageScreen /> : <LoginScreen />;
}

/**
 * Shows the splash, and replaces it by the first screen once the app is ready. Returns after that, or when the start
 * has stalled.
 */
export async function beginStart(): Promise<void> {
  const cubit = new SplashCubit();
  const splash = rootStack.reset(<SplashScreen cubit={cubit} onRetry={ask} />);
  cubit.listen(({ name }) => name === 'LanguageState' && readTermsAddress());
  const endMessages = cubit.listen((state) => {
    if (state.name === 'ErrorState') MyApp.showSnackBar(state.errorMsg);
    if (state.name === 'StalledState') offerRetry(state.reason);
  });

  async function ask(): Promise<void> {
    const version = await readVersion();
    await Promise.all([
      cubit.getApiBaseUrl(version),
      LanguageLabels.setGlobalLanguageLabels().then(() => cubit.expectUpdateStatus(version)),
    ]);
    // The first visit needs texts, whatever their version.
    if (!hasLabels()) cubit.expectLanguageLabels();
    await cubit.getAppUpdateStatus(version);
    if (cubit.state.name === 'AppUpdateState') await goOn(cubit.state.model);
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
    // After signing in or out in another tab, this one may ask for a new sign-in. The first screen depends on that.
    await rootStack.uncovered();
    await firstScreen;
    // If texts fail to load after this, the next start fetches them. Nobody needs a message.
    endMessages();
    rootStack.replace(splash, await nextScreen());
    startTheRest();
  }

  const asked = ask();
  void Pref.setString(Pref.nearByBusinessData, '');
  void Pref.setString(Pref.verifiedBusinessData, '');
  void Pref.setBool(Pref.closeIconRequestButton, true);
  // The splash stays until the script of the first screen is there, since that would be an empty page. If the script
  // fails to load, the screen offers to try again.
  const firstScreen = withTimeout(
    SCRIPT_TIMEOUT,
    fetchFirstScreen().catch(() => {}),
  );
  await asked;
}
