import { isAppInstalled } from '@/platform/apps';
import { connectionType } from '@/platform/network';
import { globals } from './globals';
import { byFlavour, settings } from './settings';

export const Utils = {
  /** Writes to the console of a development build, in pieces that a phone's log doesn't cut off. */
  printDebug(text: string): void {
    if (!import.meta.env?.DEV) return;
    // biome-ignore lint/suspicious/noConsole: the one place that writes debug texts
    for (const piece of text.match(/.{1,800}/g) ?? []) console.debug(piece);
  },

  /** Returns the address of the folder with the document templates. A template's file name follows it. */
  getTemplateBaseURL(): string {
    const address = byFlavour(settings.templateStorage, globals.application_id) ?? settings.templateStorage['2'];
    Utils.printDebug(`template base URL ${address}`);
    return address;
  },

  /** Whether the device is on mobile data or Wi-Fi; that says nothing about a host being reachable. */
  async isInternetAvailable(): Promise<boolean> {
    const type = await connectionType();
    return type === 'wifi' || type === 'cellular';
  },

  async isTruecallerInstalled(): Promise<boolean> {
    return isAppInstalled('com.truecaller').catch(() => false);
  },
};
