import { FileDown, SquareX } from 'lucide-react';
import { useEffect, useRef } from 'react';
import type { EventDetailsData } from '@/api/events';
import { saveToPhotos } from '@/components/codes/saveToPhotos';
import { IconButton } from '@/components/IconButton';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { Pref, storedText } from '@/core/Pref';
import { useClose } from '@/navigation/hooks';
import { holdLandscape, lightHaptic } from '@/platform/device';
import { useEvent } from '../store';
import styles from './EventPass.module.css';
import { Ticket } from './Ticket';

/** The member's ticket. It lies on its side: a phone's screen turns, and in an upright window the page does. */
export function EventPass({ event: known }: { event: EventDetailsData }) {
  const event = useEvent(known);
  const close = useClose();
  const ticket = useRef<HTMLElement>(null);
  const { data: userId } = useLoad('member', () => storedText(Pref.userId));
  useEffect(holdLandscape, []);

  function download(): Promise<boolean> {
    void lightHaptic();
    return saveToPhotos(ticket.current!, 'event_pass');
  }
  function leave(): void {
    void lightHaptic();
    close();
  }
  return (
    <Screen fills name={label('app_str_event_pass', 'Event pass')}>
      <div className={styles.window}>
        <div className={styles.page}>
          <div className={styles.buttons}>
            {userId && (
              <PillButton Icon={FileDown} onClick={download}>
                {label('app_str_download', 'Download')}
              </PillButton>
            )}
            <IconButton name={label('app_str_close', 'Close')} onClick={leave}>
              <SquareX size={30} />
            </IconButton>
          </div>
          {userId && <Ticket ref={ticket} event={event} userId={userId} />}
        </div>
      </div>
    </Screen>
  );
}
