import { type GetNearbyBusinessesRepsponse, getNearbyBusinessesRepsponse } from '@/api/directory';
import { Pref } from '@/core/Pref';
import { parse } from '@/core/record';

/** First pages of businesses, kept for one run of the app: each start empties these preferences. */
type Kept = typeof Pref.nearByBusinessData | typeof Pref.verifiedBusinessData;

export async function keptPage(key: Kept): Promise<GetNearbyBusinessesRepsponse | null> {
  return parse(await Pref.getString(key), getNearbyBusinessesRepsponse);
}

export const keepPage = (key: Kept, page: GetNearbyBusinessesRepsponse) => Pref.setString(key, JSON.stringify(page));
