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

/** What a phone takes for a command instead of a number: one hands all of the member's calls on to somebody else. */
const COMMAND = /^tel:\D*[*#]/;

/** Whether an address, which may come from outside, is one that the app hands to the system. */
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

/** Hands an address to whatever the system opens it with; false where nothing does or may. */
export const openOutside = async (address: string): Promise<boolean> =>
  mayOpen(address) && openOnce(address, () => handOver(address));

async function handOver(address: string): Promise<boolean> {
  if (isPhone) {
    const { AppLauncher } = await import('@capacitor/app-launcher');
    return (await AppLauncher.openUrl({ url: address })).completed;
  }
  if (/^https?:/i.test(address.trim())) {
    // With "noopener" the answer is always null, so it can't tell whether the page opened.
    window.open(address, '_blank', 'noopener');
    return true;
  }
  const link = document.createElement('a');
  link.href = address;
  openApp(link);
  return true;
}
