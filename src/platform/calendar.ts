import { isPhone } from './device';
import { download } from './download';

export interface CalendarEntry {
  title: string;
  description?: string;
  location?: string;
  start: Date;
  /** Without it, the entry lasts an hour. */
  end?: Date;
}

const HOUR = 3_600_000;
/** Minutes before the start. */
const REMINDER = 40;

/** Leaves no "\r" in a text: calendars may take a lone one for a line end, and what follows it for an instruction. */
const oneKindOfEnds = (text?: string) => text?.replace(/\r\n?/g, '\n');

/** Opens a new calendar entry, which the member can save. A browser downloads it as a file that calendars open. */
export async function addToCalendar({ start, end, ...about }: CalendarEntry): Promise<void> {
  const startDate = start.getTime();
  const endDate = end?.getTime() ?? startDate + HOUR;
  if (isPhone) {
    const { CapacitorCalendar } = await import('@ebarooni/capacitor-calendar');
    await CapacitorCalendar.createEventWithPrompt({ ...about, startDate, endDate, alerts: [-REMINDER] });
    return;
  }
  const { createEvent } = await import('ics');
  const title = oneKindOfEnds(about.title);
  const { error, value } = createEvent({
    title,
    description: oneKindOfEnds(about.description),
    location: oneKindOfEnds(about.location),
    start: startDate,
    end: endDate,
    alarms: [{ action: 'display', description: title, trigger: { minutes: REMINDER, before: true } }],
  });
  if (error) throw error;
  download(new File([value!], 'event.ics', { type: 'text/calendar' }));
}
