import { ask } from '@/api/ask';
import { type EventDetailsData, scanEventPass } from '@/api/events';
import { label } from '@/core/LanguageLabels';
import { loose, parse, type Read, record, textOf } from '@/core/record';
import { showSheet } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { isFree } from '../kind';
import { EventScannedDetails } from './EventScannedDetails';
import { replyOrTell, tell } from './tell';

const eventPass = record({ event_id: loose, user_id: textOf });
type Pass = Read<typeof eventPass>;

/** Reads the code of a ticket; null for any other code. */
export function readPass(text: string): Pass | null {
  const pass = parse(text, eventPass);
  return pass?.event_id && pass.user_id ? pass : null;
}

/** Shows the host whose pass was scanned, and asks whether to let the guest in. */
export async function checkPass({ event_id, user_id }: Pass, event: EventDetailsData): Promise<void> {
  void lightHaptic();
  if (event_id !== event.id) {
    tell(label('app_str_pass_of_other_event', 'Scanned pass not belongs to this event'));
    return;
  }
  const guest = { event_id, user_id };
  const reply = await replyOrTell(ask(scanEventPass, guest), { backCancels: true });
  if (!reply) return;
  const sheet = <EventScannedDetails guest={guest} scanned={reply.data} isFree={isFree(event)} />;
  showSheet(sheet, { dismissible: false });
}
