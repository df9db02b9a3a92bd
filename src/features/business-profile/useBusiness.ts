import { useEffect, useRef } from 'react';
import { ask } from '@/api/ask';
import {
  type BusinessDataList,
  businessDetails,
  getBusinessDetails,
  getBusinessDetailsFromSlug,
} from '@/api/businesses';
import { useLoad } from '@/components/useLoad';
import { LocalDatabase } from '@/core/LocalDatabase';
import { forThisMember } from '@/core/memberValue';
import { parse, textOf } from '@/core/record';
import { addToVisitedBusinesses } from '@/features/directory/shared';

export interface OpenedBusiness {
  /** The business's slug where a link has opened it. */
  businessId: string;
  isDeepLink: boolean;
  /** Who shared the link. */
  referenceBy: string;
}

const database = new LocalDatabase();

/** The business of a profile: the copy on the device first, then what the back end has. */
export function useBusiness({ businessId, isDeepLink, referenceBy }: OpenedBusiness) {
  /** The record's own id, which all requests carry once it is known. */
  const knownId = useRef(isDeepLink ? '' : businessId);

  async function load() {
    const { data: business } = await forThisMember(
      knownId.current
        ? ask(getBusinessDetails, { business_id: knownId.current })
        : ask(getBusinessDetailsFromSlug, { business_slug: businessId.trim(), reference_by: referenceBy }),
    );
    const id = textOf(business.id);
    knownId.current = id;
    keep(business);
    void addToVisitedBusinesses({ id, name: textOf(business.name), picture: textOf(business.business_logo) });
    return { business, isFresh: true };
  }

  async function stored() {
    const copy = parse(await database.getBusiness(businessId), businessDetails);
    return copy && { business: copy.data, isFresh: false };
  }

  const keep = (data: BusinessDataList) =>
    void database.addBusiness(businessId, JSON.stringify({ status: 1, message: '', data }));
  const page = useLoad(businessId, load, { stored });

  useEffect(() => {
    void database.addErrorLogs('error', `deep link business ${referenceBy}`);
  }, [referenceBy]);

  return {
    page,
    /** What the back end has now, for changing it: a copy may be out of date. */
    async fresh(): Promise<BusinessDataList> {
      if (page.data?.isFresh) return page.data.business;
      const loaded = await load();
      page.setData(loaded);
      return loaded.business;
    },
    /** Shows what has been saved elsewhere. */
    setBusiness(business: BusinessDataList): void {
      page.setData({ business, isFresh: true });
      keep(business);
    },
  };
}
