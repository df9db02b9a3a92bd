import type { EventDetailsData } from '@/api/events';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { EventPass } from '..';

/** The pass takes the whole screen, whichever tab the event stands in. */
export function openPass(event: EventDetailsData): void {
  void lightHaptic();
  RouteGenerator.newPageWithouName(rootStack, <EventPass event={event} />);
}
