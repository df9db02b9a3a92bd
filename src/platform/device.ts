import { Capacitor } from '@capacitor/core';

/** Whether the app runs as a phone app; otherwise it is a page in a browser. */
export const isPhone = Capacitor.isNativePlatform();

/** Whether looks and behaviour are an iPhone's. A browser is one with `?ionic:mode=ios` in its address. */
export const isIOS =
  Capacitor.getPlatform() === 'ios' ||
  (!isPhone && typeof location !== 'undefined' && new URLSearchParams(location.search).get('ionic:mode') === 'ios');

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
  const { ScreenOrientation } = await import('@capacitor/screen-orientation');
  const { StatusBar, Style } = await import('@capacitor/status-bar');
  await ScreenOrientation.lock({ orientation: 'portrait-primary' });
  await StatusBar.setStyle({ style: Style.Light });
}

/** A short tap to the hand; nothing on devices that can't. */
export async function lightHaptic(): Promise<void> {
  const { Haptics, ImpactStyle } = await import('@capacitor/haptics');
  await Haptics.impact({ style: ImpactStyle.Light }).catch(() => {});
}
