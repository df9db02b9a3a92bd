import { openOutside } from '@/platform/links';

export const CommonController = {
  /** Opens the mail app with a message to that address. */
  openMail: (address: string): Promise<boolean> => openOutside(`mailto:${address}?subject:subject&body`),
};
