import { getSettingsSocial } from '@/api/accounts';
import { ask } from '@/api/ask';
import { Observable } from '@/core/observable';
import { settings } from '@/core/settings';
import { Utils } from '@/core/Utils';
import { signInProviders } from '@/platform/signIn';

/** The sign-in providers that work on this device. */
export const providers = signInProviders(settings);

/** Whether Truecaller's button is shown. Stays known, so that the button is there at once at the next opening. */
export const truecallerVisible = new Observable(false);

/** Shows Truecaller's button if the phone has the app, but only after the back end has answered. */
export async function loadSignInSettings(): Promise<void> {
  if (!providers.truecaller) return;
  await ask(getSettingsSocial);
  truecallerVisible.set(await Utils.isTruecallerInstalled());
}
