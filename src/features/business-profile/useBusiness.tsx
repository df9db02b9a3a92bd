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
import { act, fetched } from '@/core/MyApp';
import { forThisMember } from '@/core/memberValue';
import { parse, textOf } from '@/core/record';
import { EditBusinessProfileScreen } from '@/features/business-management';
import { addToVisitedBusinesses } from '@/features/directory/shared';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';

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
  const stack = useStack();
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

  /** For the next opening, which shows it until the reply comes. */
  const keep = (data: BusinessDataList) =>
    void database.addBusiness(businessId, JSON.stringify({ status: 1, message: '', data }));
  const page = useLoad(businessId, load, { stored });

  useEffect(() => {
    void database.addErrorLogs('error', `deep link business ${referenceBy}`);
  }, [referenceBy]);

  /** Lets the owner change it, beginning with what the back end has now: what is on view may be out of date. */
  async function edit(): Promise<void> {
    const isCurrent = page.data?.isFresh && !page.isLoading && page.failure === null;
    const latest = isCurrent ? page.data : await fetched(load);
    if (!latest) return;
    if (!isCurrent) page.setData(latest);
    let { business } = latest;
    function onChange(changed: Partial<BusinessDataList>): void {
      business = { ...business, ...changed };
      page.setData({ business, isFresh: true });
      keep(business);
    }
    RouteGenerator.newPageWithouName<'save'>(
      stack,
      <EditBusinessProfileScreen businessData={business} onChange={onChange} />,
      // Covered until then, so that nobody sees the old texts and thinks that nothing was saved.
      { callback: (result) => void (result === 'save' && act(page.reload, { mayLeave: true })) },
    );
  }

  return { page, edit };
}
