import { type GetNearbyBusinessesRepsponse, getNearbyBusinessesRepsponse } from '@/api/directory';
import { Pref } from '@/core/Pref';
import { parse } from '@/core/record';

/** The preferences that store first pages of businesses. Each start of the app empties them. */
type Kept = typeof Pref.nearByBusinessData | typeof Pref.verifiedBusinessData;

export async function keptPage(key: Kept): Promise<GetNearbyBusinessesRepsponse | null> {
  return parse(await Pref.getString(key), getNearbyBusinessesRepsponse);
}

export const keepPage = (key: Kept, page: GetNearbyBusinessesRepsponse) => Pref.setString(key, JSON.stringify(page));
