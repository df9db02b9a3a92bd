import { isPhone } from './device';

/** Opens the phone's settings of this app, where a permission refused for good can still be given; false in a browser. */
export async function openAppSettings(): Promise<boolean> {
  if (!isPhone) return false;
  const { AndroidSettings, IOSSettings, NativeSettings } = await import('capacitor-native-settings');
  const settings = { optionAndroid: AndroidSettings.ApplicationDetails, optionIOS: IOSSettings.App };
  return (await NativeSettings.open(settings)).status;
}
