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

/** How long the start waits for the file of the first screen, in milliseconds. */
const LONGEST_PICTURE = 5000;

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

/** Takes over the address of the club's terms, which comes with the texts. */
function readTermsAddress(): void {
  globals.term_condition_url = label('app_str_url_terms_condition', globals.term_condition_url);
}

async function nextScreen() {
  readTermsAddress();
  if (await isSignedIn()) return <DashboardScreen isFromRegistration={false} />;
  return (await Pref.getBool(Pref.firstTimeOpen, true)) ? <ChooseLanguageScreen /> : <LoginScreen />;
}

/**
 * Starts afresh with the splash, and prepares behind it what takes its place, whether or not anything is drawn yet.
 * Settles once that stands there, or the start has stalled.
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
    // A first visit needs them whatever their version is.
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
    // Where another tab has had this one ask for a new sign-in, what follows depends on that.
    await rootStack.uncovered();
    await firstScreen;
    // Texts that fail from now on are asked for at the next start.
    endMessages();
    rootStack.replace(splash, await nextScreen());
    startTheRest();
  }

  const asked = ask();
  void Pref.setString(Pref.nearByBusinessData, '');
  void Pref.setString(Pref.verifiedBusinessData, '');
  void Pref.setBool(Pref.closeIconRequestButton, true);
  // Until its file has come the picture stays, not an empty page. One that is lost can be fetched again from its page.
  const firstScreen = withTimeout(
    LONGEST_PICTURE,
    fetchFirstScreen().catch(() => {}),
  );
  await asked;
}
