import type { ReactNode } from 'react';
import type { EventDetailsData } from '@/api/events';
import { showPage } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { EventPass, ScanQRCode } from '..';
import { loadEvent } from '../store';

/** Opens a page over the whole screen, the tabs as well. */
function openOverAll(page: ReactNode): void {
  void lightHaptic();
  showPage(page);
}

/** Opens the member's ticket. It shows at once, also without a connection, and changes if the event has changed. */
export function openPass(event: EventDetailsData): void {
  openOverAll(<EventPass event={event} />);
  loadEvent(event.id).catch(() => {});
}

/** Opens the scanner for the guests' passes. The event is loaded meanwhile: another host may have changed its price. */
export function openScanner(event: EventDetailsData): void {
  openOverAll(<ScanQRCode event={event} />);
  loadEvent(event.id).catch(() => {});
}
