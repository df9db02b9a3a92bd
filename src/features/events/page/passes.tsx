import type { ReactNode } from 'react';
import type { EventDetailsData } from '@/api/events';
import { showPage } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { EventPass, ScanQRCode } from '..';

/** Opens a page over the whole screen, the tabs as well. */
function openOverAll(page: ReactNode): void {
  void lightHaptic();
  showPage(page);
}

export const openPass = (event: EventDetailsData): void => openOverAll(<EventPass event={event} />);
export const openScanner = (event: EventDetailsData): void => openOverAll(<ScanQRCode event={event} />);
