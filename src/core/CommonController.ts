import { openOutside } from '@/platform/links';

/** A link that writes to an address. What doesn't belong in one is encoded: it would add recipients or a text. */
export const mailLink = (address: string): string => `mailto:${encodeURIComponent(address).replaceAll('%40', '@')}`;

/** Hands over to the device's mail app. */
export const CommonController = {
  /** Opens the mail app with a message to that address. */
  openMail: (address: string): Promise<boolean> => openOutside(`${mailLink(address)}?subject:subject&body`),
};
