import { ask } from '@/api/ask';
import { getProfile } from '@/api/profile';
import { keepBusiness } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';

/** Follows the state of the member's business until it is approved. */
export async function refreshBusiness(): Promise<void> {
  const known = textOf((await Pref.getUserData()).business_id);
  if (known !== '' && (await Pref.getString(Pref.businessApproved)) === '1') return;
  await keepBusiness((await ask(getProfile)).data);
}
