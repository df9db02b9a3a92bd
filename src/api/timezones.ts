import { Pref } from '@/core/Pref';
import { looseFields, optional, parse, type Read, record, rows } from '@/core/record';
import { ask } from './ask';
import { get } from './operation';

const timezoneData = record(looseFields('id', 'name', 'value', 'created_at', 'updated_at', 'deleted_at'));
export type TimezoneData = Read<typeof timezoneData>;
/** The reply, which is also the form that the device keeps. */
const timezone = record({ ...looseFields('status', 'message'), data: optional(rows(timezoneData)) });

export const getTimezones = get('getTimezone', {}, { reply: timezone });

/** Those that the device has kept; null before the first reply. */
export async function storedTimezones(): Promise<TimezoneData[] | null> {
  const kept = parse(await Pref.getString(Pref.timezones), timezone)?.data;
  return kept?.length ? kept : null;
}

/** Those of the back end, which the device then keeps. */
export async function fetchTimezones(): Promise<TimezoneData[]> {
  const reply = await ask(getTimezones);
  if (reply.data?.length) await Pref.setString(Pref.timezones, JSON.stringify(reply));
  return reply.data ?? [];
}

/** The time zones to choose from: those kept on the device, else the back end's. */
export const loadTimezones = async () => (await storedTimezones()) ?? fetchTimezones();
