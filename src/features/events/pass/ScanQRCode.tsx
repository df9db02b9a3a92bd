import type { EventDetailsData } from '@/api/events';
import { BackButton, Screen } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { useEvent } from '../store';
import { checkPass, readPass } from './checkPass';
import { Scanner } from './Scanner';
import styles from './ScanQRCode.module.css';

/** Scans a guest's pass, for the host at the door. A sheet above the event's page then asks for the decision. */
export function ScanQRCode({ event: opened }: { event: EventDetailsData }) {
  const event = useEvent(opened);
  const close = useClose();
  function take(text: string): boolean {
    const pass = readPass(text);
    if (!pass) return false;
    close();
    void checkPass(pass, event);
    return true;
  }
  return (
    <Screen fills name={label('app_str_scan_title', 'SCAN')}>
      <div className={styles.back}>
        <BackButton />
      </div>
      <Scanner onText={take} />
    </Screen>
  );
}
