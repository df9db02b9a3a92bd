import { ask } from '@/api/ask';
import { type BusinessListingData, getAllPremiumBusinesses } from '@/api/directory';
import { Pref } from '@/core/Pref';
import { keepPage, keptPage } from '../keptPages';

/** A business to discover. */
export interface DiscoverModel {
  id: string;
  title: string;
  subtitle: string;
  imageUrl: string;
  /** The badge of its membership. */
  iconUrl: string;
}

function tileOf(business: BusinessListingData, imageUrl: string): DiscoverModel {
  const { id, name, city, locality, membership_type_icon } = business;
  return { id, title: name, subtitle: city || locality, imageUrl, iconUrl: membership_type_icon };
}

/**
 * Loads the first premium businesses. Their page is stored for this run of the app, and the premium list uses it, too.
 */
export async function loadDiscover(): Promise<DiscoverModel[]> {
  const kept = await keptPage(Pref.verifiedBusinessData);
  if (kept) return kept.data.map((business) => tileOf(business, business.logo_thumbnail));

  const page = await ask(getAllPremiumBusinesses, { page: '1' });
  await keepPage(Pref.verifiedBusinessData, page);
  return page.data.map((business) => tileOf(business, business.business_image));
}
