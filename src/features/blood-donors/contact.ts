/*
 * Calls a donor or opens a WhatsApp chat with them, each through `openOrTell`.
 */
import type { DonorData } from '@/api/bloodDonors';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { callNumber, openWhatsApp } from '@/platform/phoneNumbers';

type Reachable = Pick<DonorData, 'country_code' | 'phone' | 'blood_group'>;

export const callDonor = ({ country_code, phone }: Reachable) => openOrTell(callNumber(country_code, phone));

/** Opens a chat with the donor. A first message in the member's name is filled in. */
export function writeToDonor({ country_code, phone, blood_group }: Reachable) {
  // The group and the name are put in by functions, since a plain replacement text would give `$&`
  // and the like a special meaning. The name comes last, so a placeholder inside it stays as
  // typed.
  const text = label(
    'app_str_ask_for_blood',
    'I am {name} looking for the blood group {group}.\nI found your contact details on *{app}*.\nThank you.',
  )
    .replace('{group}', () => blood_group.trim())
    .replace('{app}', globals.app_name)
    .replace('{name}', () => globals.userName ?? '');
  return openOrTell(openWhatsApp(country_code, phone, text));
}
