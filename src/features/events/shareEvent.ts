import type { ForYou } from '@/api/events';
import { dateText, timeText } from '@/core/dates';
import { detailsLink } from '@/core/dynamicLinks';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { lightHaptic } from '@/platform/device';

/** Tells others of an event. `siteId` is the group in which the member has found it. */
export async function shareEvent(event: ForYou, siteId: string): Promise<void> {
  void lightHaptic();
  try {
    const link = await detailsLink('event', 'eventId', event.id, { siteId });
    await ShareData.shareExtendedProfile(invitationTo(event), link);
  } catch (error) {
    MyApp.showFailure(error);
  }
}

function invitationTo({ title, description, start_date, start_time }: ForYou): string {
  const start = `${label('app_str_event_start_on', 'Event start on')} ${dateText(start_date)} ${timeText(start_time)}`;
  return `${start} \n${label('app_str_checkout_event', 'Hi, checkout this event')} *${title}*\n\n${description}\n`;
}
