import { isPhone } from './device';

/** The apps that the local back end's pages play for a browser. */
const PLAYED = __DEVELOPER_PAGES__ ? ['com.truecaller'] : [];

/** Whether the phone has this app; a browser can't tell. */
export async function isAppInstalled(packageName: string): Promise<boolean> {
  if (!isPhone) return PLAYED.includes(packageName);
  const { AppLauncher } = await import('@capacitor/app-launcher');
  return (await AppLauncher.canOpenUrl({ url: packageName })).value;
}
