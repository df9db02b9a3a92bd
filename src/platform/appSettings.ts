import { isPhone } from './device';

/** Opens the phone's settings of this app, where a permission that was refused for good can be given after all. */
export async function openAppSettings(): Promise<void> {
  if (!isPhone) return;
  const { AndroidSettings, IOSSettings, NativeSettings } = await import('capacitor-native-settings');
  await NativeSettings.open({ optionAndroid: AndroidSettings.ApplicationDetails, optionIOS: IOSSettings.App });
}
