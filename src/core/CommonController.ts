import { openOutside } from '@/platform/links';

/**
 * Returns a link that writes a mail to this address. Encodes it: a "?" or a comma in it could add a text or recipients.
 */
export const mailLink = (address: string): string => `mailto:${encodeURIComponent(address).replaceAll('%40', '@')}`;

export const CommonController = {
  /** Opens the mail app with a message to that address. */
  openMail: (address: string): Promise<boolean> => openOutside(`${mailLink(address)}?subject:subject&body`),
};
