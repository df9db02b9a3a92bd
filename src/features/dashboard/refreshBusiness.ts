import { ask } from '@/api/ask';
import { getProfile } from '@/api/profile';
import { keepBusiness } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';

/** Takes over which business is the member's own, and how it stands. */
export async function refreshBusiness(): Promise<void> {
  await keepBusiness((await ask(getProfile)).data);
}

/** Refreshes it until it is approved. */
export async function followBusiness(): Promise<void> {
  const known = textOf((await Pref.getUserData()).business_id);
  if (known === '' || (await Pref.getString(Pref.businessApproved)) !== '1') await refreshBusiness();
}
