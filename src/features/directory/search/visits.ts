import { Pref, type RecentData } from '@/core/Pref';

const VISIT_LIMIT = 10;

/** Stores a business that the member has opened as the newest one of "Recently visited". */
export async function addToVisitedBusinesses(business: { id: string; name: string; picture: string }): Promise<void> {
  const { id, name, picture } = business;
  const entry: RecentData = { name, business_id: id, type: 'business', url: picture };
  const newestFirst = await Pref.getVisitedBusinesses();
  const others = newestFirst.filter(({ business_id }) => business_id !== id).slice(0, VISIT_LIMIT - 1);
  await Pref.setString(Pref.recentVisited, JSON.stringify({ recent_data: [entry, ...others].reverse() }));
}
