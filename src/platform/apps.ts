import { isPhone } from './device';

/** Apps that a browser seems to have: pages of the local back end play them. */
const PLAYED = __DEVELOPER_PAGES__ ? ['com.truecaller'] : [];

/** Whether the phone has this app. In a browser, only those in `PLAYED` count. */
export async function isAppInstalled(packageName: string): Promise<boolean> {
  if (!isPhone) return PLAYED.includes(packageName);
  const { AppLauncher } = await import('@capacitor/app-launcher');
  return (await AppLauncher.canOpenUrl({ url: packageName })).value;
}
