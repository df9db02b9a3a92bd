import { getSettingsSocial } from '@/api/accounts';
import { ask } from '@/api/ask';
import { Observable } from '@/core/observable';
import { settings } from '@/core/settings';
import { Utils } from '@/core/Utils';
import { signInProviders } from '@/platform/signIn';

/** The sign-in providers that work on this device. */
export const providers = signInProviders(settings);

/** Whether Truecaller's button is shown; it keeps its value for later visits. */
export const truecallerVisible = new Observable(false);

/** Lets the back end have its say first; then it depends on the phone having the app. */
export async function loadSignInSettings(): Promise<void> {
  if (!providers.truecaller) return;
  await ask(getSettingsSocial);
  truecallerVisible.set(await Utils.isTruecallerInstalled());
}
