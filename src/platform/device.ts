import { Capacitor, SystemBars } from '@capacitor/core';

/** Whether the app runs as a phone app; otherwise it is a page in a browser. */
export const isPhone = Capacitor.isNativePlatform();

/** Whether the app looks and behaves as on an iPhone. In a browser, `?ionic:mode=ios` in the address does that. */
export const isIOS =
  Capacitor.getPlatform() === 'ios' ||
  (!isPhone && typeof location !== 'undefined' && new URLSearchParams(location.search).get('ionic:mode') === 'ios');

/** Whether another page shows this one in a frame. The app doesn't run there. */
export const isFramed = typeof window !== 'undefined' && window.parent !== window;

export interface PackageInfo {
  version: string;
  buildNumber: string;
}

export async function packageInfo(): Promise<PackageInfo> {
  if (!isPhone) return { version: __APP_VERSION__, buildNumber: __APP_BUILD__ };
  const { App } = await import('@capacitor/app');
  const { version, build } = await App.getInfo();
  return { version, buildNumber: build };
}

/** Returns an id that stays the same for this installation, or null if the platform has none. */
export async function deviceId(): Promise<string | null> {
  const { Device } = await import('@capacitor/device');
  return (await Device.getId()).identifier || null;
}

/** Keeps a phone's screen upright, with dark icons in the status bar. Does nothing in a browser. */
export async function prepareScreen(): Promise<void> {
  if (!isPhone) return;
  await turnScreen('portrait-primary');
  const { StatusBar, Style } = await import('@capacitor/status-bar');
  await StatusBar.setStyle({ style: Style.Light });
}

async function turnScreen(orientation: 'portrait-primary' | 'landscape'): Promise<void> {
  const { ScreenOrientation } = await import('@capacitor/screen-orientation');
  await ScreenOrientation.lock({ orientation });
}

const nothing = () => {};

/** Turns a phone's screen on its side. The returned function turns it back. */
export function holdLandscape(): () => void {
  if (!isPhone) return nothing;
  turnScreen('landscape').catch(nothing);
  return () => void turnScreen('portrait-primary').catch(nothing);
}

/** Hides the system's bars on a phone. The returned function shows them again. */
export function hideSystemBars(): () => void {
  if (!isPhone) return nothing;
  SystemBars.hide().catch(nothing);
  return () => void SystemBars.show().catch(nothing);
}

/** Returns a function that buzzes. It never fails: without a connection, a browser can't even load what buzzes. */
const buzz = (make: (haptics: typeof import('@capacitor/haptics')) => Promise<void>) => (): Promise<void> =>
  import('@capacitor/haptics').then(make).catch(nothing);
const impact = (style: 'Light' | 'Medium' | 'Heavy') =>
  buzz(({ Haptics, ImpactStyle }) => Haptics.impact({ style: ImpactStyle[style] }));

/** Short buzzes. Nothing happens on devices that can't. */
export const lightHaptic = impact('Light');
export const mediumHaptic = impact('Medium');
export const heavyHaptic = impact('Heavy');

/** A buzz long enough to feel without looking at the phone. */
export const strongHaptic = buzz(({ Haptics }) => Haptics.vibrate());
