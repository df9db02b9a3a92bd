import { Pref } from '@/core/Pref';
import { looseFields, optional, parse, type Read, record, rows } from '@/core/record';
import { ask } from './ask';
import { get } from './operation';

const timezoneData = record(looseFields('id', 'name', 'value', 'created_at', 'updated_at', 'deleted_at'));
export type TimezoneData = Read<typeof timezoneData>;
/** Reads the reply, and the copy stored on the device. */
const timezone = record({ ...looseFields('status', 'message'), data: optional(rows(timezoneData)) });

export const getTimezones = get('getTimezone', {}, { reply: timezone });

/** Returns the time zones that the device has stored; null if it has none yet. */
export async function storedTimezones(): Promise<TimezoneData[] | null> {
  const kept = parse(await Pref.getString(Pref.timezones), timezone)?.data;
  return kept?.length ? kept : null;
}

/** Asks the back end for the time zones, and stores them on the device. */
export async function fetchTimezones(): Promise<TimezoneData[]> {
  const reply = await ask(getTimezones);
  if (reply.data?.length) await Pref.setString(Pref.timezones, JSON.stringify(reply));
  return reply.data ?? [];
}

/** Returns the time zones to choose from: those stored on the device, else the back end's. */
export const loadTimezones = async () => (await storedTimezones()) ?? fetchTimezones();
