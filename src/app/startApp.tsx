import './start/openStores';
import { createRoot } from 'react-dom/client';
import { onSessionEnded } from '@/api/authorization';
import { AppColors, css } from '@/core/AppColors';
import { globals } from '@/core/globals';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { LoginScreen } from '@/features/authentication';
import { followOtherTab, isSignedIn, leaveEndedSession } from '@/features/authentication/shared';
import { ViewGroup } from '@/features/group-page';
import { rootStack } from '@/navigation/PageStack';
import { setNamedPages, showPage } from '@/navigation/RouteGenerator';
import { deviceId, isFramed, isIOS, prepareScreen } from '@/platform/device';
import { keepLaunchLink } from '@/platform/launchLink';
import { onBack } from '@/platform/lifecycle';
import { onNativeCall } from '@/platform/nativeCalls';
import { onChangedElsewhere } from '@/platform/preferences';
import { onCopyRefused } from '@/platform/share';
import { finishBrowserSignIn } from '@/platform/signIn';
import { withTimeout } from '@/platform/withTimeout';
import { followTextZoom } from './followTextZoom';
import { keepAboveKeyboard } from './keepAboveKeyboard';
import { pressBack } from './pressBack';
import { Root } from './Root';
import { beginStart } from './start/beginStart';
import { FramedApp } from './start/FramedApp';
import './theme';

/**
 * Milliseconds to wait for the first screen before the splash shows. The page itself has the same picture until then.
 */
const SHORT_START = 100;

/** Starts the app in the flavour that the entry file has set. */
export async function startApp(): Promise<void> {
  const page = document.documentElement;
  page.classList.add(isIOS ? 'ios' : 'md');
  page.style.setProperty('--accent', css(AppColors.colorAccent));
  page.style.setProperty('--accent1', css(AppColors.colorAccent1));
  document.title = globals.app_name;
  const root = createRoot(document.getElementById('root')!);
  // The page around a frame could trick members into pressing buttons that they don't see.
  if (isFramed) return root.render(<FramedApp />);

  finishBrowserSignIn();
  keepLaunchLink();
  globals.device_type = '1';
  const started = beginStart();
  void rememberDevice();
  onBack(pressBack);
  onNativeCall(openGroup);
  onCopyRefused(async (refused) => (await import('@/components/dialogs/offerToCopy')).offerToCopy(refused));
  keepAboveKeyboard();
  followTextZoom();
  onSessionEnded(leaveEndedSession);
  onChangedElsewhere(Pref.isLoggedIn, followOtherTab);
  setNamedPages({ '/': beginStart, '/login': () => rootStack.reset(<LoginScreen />) });
  await Promise.all([withTimeout(SHORT_START, started), prepareScreen().catch(() => {})]).finally(() =>
    root.render(<Root />),
  );
}

async function rememberDevice(): Promise<void> {
  const id = await deviceId().catch(() => null);
  if (!id) return;
  globals.device_id = id;
  await Pref.setString(Pref.DEVICE_ID, id);
}

/** Opens a group's page when the phone's own code asks for it, if somebody is signed in. */
async function openGroup({ id }: Record<string, unknown>): Promise<void> {
  const groupId = textOf(id);
  if (groupId && (await isSignedIn())) showPage(<ViewGroup groupId={groupId} />);
}
