import { isPhone } from './device';
import { openApp } from './lifecycle';
import { openOnce } from './openOnce';

const OPENED = new Set(['http:', 'https:', 'mailto:', 'upi:']);
/** Store pages and the maps app's directions have schemes of their own on phones. */
const OPENED_BY_APPS = [
  /^market:\/\/details\?/,
  /^itms-apps:\/\//,
  /^(google\.navigation|comgooglemaps|maps):/,
  /^geo:/,
];

/** Numbers that a phone runs as a command. One of them forwards all of the member's calls to somebody else. */
const COMMAND = /^tel:\D*[*#]/;

/** Whether the app may hand this address to the system. The address may come from outside. */
export function mayOpen(address: string): boolean {
  const source = address.trim();
  if (OPENED_BY_APPS.some((pattern) => pattern.test(source))) return true;
  try {
    const { protocol, href } = new URL(source);
    return protocol === 'tel:' ? !COMMAND.test(decodeURIComponent(href)) : OPENED.has(protocol);
  } catch {
    return false;
  }
}

/** Opens an address in whatever the system has for it. False if nothing opens it, or if it isn't allowed. */
export const openOutside = async (address: string): Promise<boolean> =>
  mayOpen(address) && openOnce(address, () => handOver(address));

async function handOver(address: string): Promise<boolean> {
  if (isPhone) {
    const { AppLauncher } = await import('@capacitor/app-launcher');
    return (await AppLauncher.openUrl({ url: address })).completed;
  }
  if (/^https?:/i.test(address.trim())) {
    // With "noopener" the result is always null, so it can't tell whether the page opened.
    window.open(address, '_blank', 'noopener');
    return true;
  }
  const link = document.createElement('a');
  link.href = address;
  openApp(link);
  return true;
}
