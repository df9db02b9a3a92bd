import type { ForYou } from '@/api/events';
import { dateText } from '@/core/dates';
import { detailsLink } from '@/core/dynamicLinks';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { lightHaptic } from '@/platform/device';
import { withTimeout } from '@/platform/withTimeout';
import { startText } from './moments';
import { atNextTime } from './schedule';
import { loadEvent } from './store';

/** Milliseconds to wait for the event's newest date. Browsers open the share sheet only soon after the tap. */
const TIMEOUT = 3000;

/** Shares an invitation to an event, with a link to it. `siteId` is the group in which the member has found it. */
export async function shareEvent(event: ForYou, siteId: string): Promise<void> {
  void lightHaptic();
  try {
    const newest = withTimeout(TIMEOUT, loadEvent(event.id), () => event).catch(() => event);
    const [now, link] = await Promise.all([
      withLoading(newest, { backCancels: true }),
      detailsLink('event', 'eventId', event.id, { siteId }),
    ]);
    await ShareData.shareExtendedProfile(invitationTo(now), link);
  } catch (error) {
    MyApp.showFailure(error);
  }
}

function invitationTo(event: ForYou): string {
  const { title, description } = event;
  const next = atNextTime(event);
  const start = `${label('app_str_event_start_on', 'Event start on')} ${dateText(next.start_date)} ${startText(next)}`;
  return `${start} \n${label('app_str_checkout_event', 'Hi, checkout this event')} *${title}*\n\n${description}\n`;
}
