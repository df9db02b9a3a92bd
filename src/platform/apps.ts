import { isPhone } from './device';

/** Whether the phone has this app; a browser can't tell, so there it has none. */
export async function isAppInstalled(packageName: string): Promise<boolean> {
  if (!isPhone) return false;
  const { AppLauncher } = await import('@capacitor/app-launcher');
  return (await AppLauncher.canOpenUrl({ url: packageName })).value;
}
