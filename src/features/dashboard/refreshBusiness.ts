import { ask } from '@/api/ask';
import { getProfile } from '@/api/profile';
import { keepBusiness } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';

let onItsWay: ReturnType<typeof askForProfile> | undefined;
const askForProfile = () => ask(getProfile);

/** The member's profile. Who asks for it while it is on its way gets the same reply. */
export function loadOwnProfile(): ReturnType<typeof askForProfile> {
  onItsWay ??= askForProfile().finally(() => {
    onItsWay = undefined;
  });
  return onItsWay;
}

/** Takes over what the back end knows of the member, and which business is their own. */
export async function refreshBusiness(): Promise<void> {
  await keepBusiness((await loadOwnProfile()).data);
}

/** Refreshes the member's business until it is approved. */
export async function followBusiness(): Promise<void> {
  const known = textOf((await Pref.getUserData()).business_id);
  if (known === '' || (await Pref.getString(Pref.businessApproved)) !== '1') await refreshBusiness();
}
