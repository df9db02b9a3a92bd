import { createRoot } from 'react-dom/client';
import { AppColors, css } from '../core/AppColors';
import { globals } from '../core/globals';
import { Pref } from '../core/Pref';
import { LoginScreen } from '../features/authentication';
import { PushNotificationService } from '../features/notifications/shared';
import { RouteGenerator, setNamedPages } from '../navigation/RouteGenerator';
import { deviceId, isIOS, prepareScreen } from '../platform/device';
import { onBack } from '../platform/lifecycle';
import { pressBack } from './pressBack';
import { Root } from './Root';
import { SplashScreen } from './start/SplashScreen';
import './theme.css';

/** Starts the app as the flavour that the entry file has set. */
export async function startApp(): Promise<void> {
  const page = document.documentElement;
  page.classList.add(isIOS ? 'ios' : 'md');
  page.style.setProperty('--accent', css(AppColors.colorAccent));
  page.style.setProperty('--accent1', css(AppColors.colorAccent1));
  document.title = globals.app_name;

  globals.device_type = '1';
  void rememberDevice();
  void prepareScreen().catch(() => {});
  onBack(pressBack);
  PushNotificationService.setupInteractedMessage();
  setNamedPages({ '/': () => <SplashScreen />, '/login': () => <LoginScreen /> });
  RouteGenerator.newNamedPageRemovingAll(RouteGenerator.START_PAGE);
  createRoot(document.getElementById('root')!).render(<Root />);
}

async function rememberDevice(): Promise<void> {
  const id = await deviceId().catch(() => null);
  if (!id) return;
  globals.device_id = id;
  await Pref.setString(Pref.DEVICE_ID, id);
}
