import { memberValue } from './memberValue';
import { Pref } from './Pref';
import { type Loose, textOf } from './record';

/** The id of the signed-in member's business; empty without one. */
export const thisBusinessId = memberValue('');

type Business = 'business_id' | 'business_name' | 'business_slug' | 'business_approved' | 'membership_type_icon';

/** Stores what the member's profile says about their business. */
export async function keepBusiness(profile: Record<Business, Loose>): Promise<void> {
  await Pref.setBusiness(profile.business_id, profile.business_name, profile.business_slug);
  await Pref.setString(Pref.membershipTypeIcon, String(profile.membership_type_icon));
  await Pref.setString(Pref.businessApproved, String(profile.business_approved));
  thisBusinessId.set(textOf(profile.business_id));
}
