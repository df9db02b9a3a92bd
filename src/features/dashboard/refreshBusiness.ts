import { ask } from '@/api/ask';
import { getProfile } from '@/api/profile';
import { keepBusiness } from '@/core/ownBusiness';

let onItsWay: ReturnType<typeof askForProfile> | undefined;
const askForProfile = () => ask(getProfile);

/** Loads the member's profile. Calls that come while it is on its way get the same reply. */
export function loadOwnProfile(): ReturnType<typeof askForProfile> {
  onItsWay ??= askForProfile().finally(() => {
    onItsWay = undefined;
  });
  return onItsWay;
}

/** Loads the member's profile, and stores what it says of their business. */
export async function refreshBusiness(): Promise<void> {
  await keepBusiness((await loadOwnProfile()).data);
}
