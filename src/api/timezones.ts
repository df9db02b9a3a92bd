import { Pref } from '@/core/Pref';
import { looseFields, optional, parse, type Read, record, rows } from '@/core/record';
import { ask } from './ask';
import { get } from './operation';

const timezoneData = record(looseFields('id', 'name', 'value', 'created_at', 'updated_at', 'deleted_at'));
export type TimezoneData = Read<typeof timezoneData>;
/** The reply, which is also the form that the device keeps. */
const timezone = record({ ...looseFields('status', 'message'), data: optional(rows(timezoneData)) });

export const getTimezones = get('getTimezone', {}, { reply: timezone });

/** The time zones to choose from: those kept on the device, else the back end's, which are then kept. */
export async function loadTimezones(): Promise<TimezoneData[]> {
  const kept = parse(await Pref.getString(Pref.timezones), timezone)?.data ?? [];
  if (kept.length > 0) return kept;
  const reply = await ask(getTimezones);
  if (reply.data?.length) await Pref.setString(Pref.timezones, JSON.stringify(reply));
  return reply.data ?? [];
}
