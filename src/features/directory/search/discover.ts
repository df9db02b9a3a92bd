import { Apis } from '@/api/Apis';
import { getAllPremiumBusinesses } from '@/api/directory';
import { succeeded, wholeReply } from '@/api/operation';
import type { Page } from '@/components/usePagedList';
import { Failure } from '@/core/failures';
import { Pref } from '@/core/Pref';
import { type Loose, parse, textOf } from '@/core/record';
import { type BusinessListingData, getNearbyBusinessesRepsponse } from '../replies';

/** A business to discover. */
export interface DiscoverModel {
  id: string;
  title: string;
  subtitle: string;
  imageUrl: string;
  /** The badge of its membership. */
  iconUrl: string;
}

function tileOf(business: BusinessListingData, image: Loose): DiscoverModel {
  const { id, name, city, locality, membership_type_icon } = business;
  return {
    id: textOf(id),
    title: textOf(name),
    subtitle: textOf(city) || textOf(locality),
    imageUrl: textOf(image),
    iconUrl: textOf(membership_type_icon),
  };
}

/** The first premium businesses. The page is kept for this run of the app, and shared with the premium list. */
export async function loadDiscover(): Promise<Page<DiscoverModel>> {
  const cached = parse(await Pref.getString(Pref.verifiedBusinessData), getNearbyBusinessesRepsponse);
  if (cached) return { items: cached.data.map((business) => tileOf(business, business.logo_thumbnail)), more: false };

  const operation = { ...getAllPremiumBusinesses, reply: wholeReply };
  const reply = await Apis.getApiClient().send(operation, { page: '1' });
  if (!succeeded({ status: reply.status as Loose })) throw new Failure(textOf(reply.message));
  const page = getNearbyBusinessesRepsponse(reply);
  await Pref.setString(Pref.verifiedBusinessData, JSON.stringify(page));
  return { items: page.data.map((business) => tileOf(business, business.business_image)), more: false };
}
