import { Capacitor, SystemBars } from '@capacitor/core';

/** Whether the app runs as a phone app; otherwise it is a page in a browser. */
export const isPhone = Capacitor.isNativePlatform();

/** Whether looks and behaviour are an iPhone's. A browser is one with `?ionic:mode=ios` in its address. */
export const isIOS =
  Capacitor.getPlatform() === 'ios' ||
  (!isPhone && typeof location !== 'undefined' && new URLSearchParams(location.search).get('ionic:mode') === 'ios');

/** Whether the page stands in another one's frame, where the app neither runs nor reads anything. */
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

/** An id that stays the same for this installation; null where the platform gives none. */
export async function deviceId(): Promise<string | null> {
  const { Device } = await import('@capacitor/device');
  return (await Device.getId()).identifier || null;
}

/** Upright only, with dark icons in the status bar; a page in a browser keeps to its window. */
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

/** Turns a phone's screen on its side until the answer is called. */
export function holdLandscape(): () => void {
  if (!isPhone) return nothing;
  turnScreen('landscape').catch(nothing);
  return () => void turnScreen('portrait-primary').catch(nothing);
}

/** Leaves the whole of a phone's screen to the app until the answer is called. */
export function hideSystemBars(): () => void {
  if (!isPhone) return nothing;
  SystemBars.hide().catch(nothing);
  return () => void SystemBars.show().catch(nothing);
}

/** No buzz is worth a failure: a browser without a connection can't even fetch what makes them. */
const buzz = (make: (haptics: typeof import('@capacitor/haptics')) => Promise<void>) => (): Promise<void> =>
  import('@capacitor/haptics').then(make).catch(nothing);
const impact = (style: 'Light' | 'Medium' | 'Heavy') =>
  buzz(({ Haptics, ImpactStyle }) => Haptics.impact({ style: ImpactStyle[style] }));

/** Short taps to the hand; nothing on devices that can't. */
export const lightHaptic = impact('Light');
export const mediumHaptic = impact('Medium');
export const heavyHaptic = impact('Heavy');

/** A buzz that is felt without looking at the phone. */
export const strongHaptic = buzz(({ Haptics }) => Haptics.vibrate());
