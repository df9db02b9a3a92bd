import { capture } from '@/components/codes/capture';
import { detailsLink } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { byFlavour } from '@/core/settings';
import { isPhone, lightHaptic } from '@/platform/device';
import { savePicture } from '@/platform/gallery';
import type { ShownDonor } from './BloodDonorProfile';

/** Returns the text that invites others to give blood, too, in the words of the member's club. */
function invitation(): string {
  const text = byFlavour(
    {
      '1': "The world's largest app for Meruland Community has arrived as My Meruland Club, like me you too join and become blood donor on the most prominent online platform of Meruland",
      '2': "The world's largest app for Varnak Community has arrived as Varnaks Club, like me you too join and become blood donor on the most prominent online platform of Varnaks",
    },
    globals.application_id,
  );
  return text ? label('app_str_become_blood_donor', text) : '';
}

export const shareCard = (card: HTMLElement, donorId: string, { name, blood_group }: ShownDonor) =>
  act(async () => {
    const picture = await capture(card, 'blood_card');
    // Members who keep the app out of their gallery can share the card all the same.
    if (isPhone) await savePicture(picture, 'blood_card').catch(() => false);
    void lightHaptic();
    const group = `${label('app_str_blood_group', 'Blood Group')} : ${blood_group}`;
    const link = await detailsLink('blood_donors', 'donorId', donorId);
    await ShareData.shareImageWithText(picture, `${invitation()}\n*${name}*\n${group}`, link);
  });
