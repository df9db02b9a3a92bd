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
import { act, fetchOrTell } from '@/core/MyApp';
import { parse, textOf } from '@/core/record';
import { EditBusinessProfileScreen } from '@/features/business-management';
import { addToVisitedBusinesses } from '@/features/directory/shared';
import { useOpenPage } from '@/navigation/hooks';

export interface OpenedBusiness {
  /** The business's slug where a link has opened it. */
  businessId: string;
  isDeepLink?: boolean;
  /** Who shared the link. */
  referenceBy?: string;
}

const database = new LocalDatabase();

/** The business of a profile: the copy on the device first, then what the back end has. */
export function useBusiness({ businessId, isDeepLink, referenceBy = '' }: OpenedBusiness) {
  const openPage = useOpenPage();
  /** The record as the back end has it. From then on, all requests carry its own id. */
  const known = useRef<BusinessDataList>(null);

  /** Keeps a copy for the next opening, which shows it until the reply comes. */
  function know(business: BusinessDataList) {
    known.current = business;
    void database.addBusiness(businessId, JSON.stringify({ status: 1, message: '', data: business }));
    return business;
  }

  async function load() {
    const business_id = textOf(known.current?.id) || (isDeepLink ? '' : businessId);
    const { data: business } = await (business_id
      ? ask(getBusinessDetails, { business_id })
      : ask(getBusinessDetailsFromSlug, { business_slug: businessId.trim(), reference_by: referenceBy }));
    const { id, name, business_logo } = business;
    void addToVisitedBusinesses({ id: textOf(id), name: textOf(name), picture: textOf(business_logo) });
    return know(business);
  }

  async function stored() {
    return parse(await database.getBusiness(businessId), businessDetails)?.data ?? null;
  }

  const page = useLoad(businessId, load, { stored });

  useEffect(() => {
    void database.addErrorLogs('error', `deep link business ${referenceBy}`);
  }, [referenceBy]);

  /** Lets the owner change it, beginning with what the back end has now: what is on view may be out of date. */
  async function edit(): Promise<void> {
    const latest = await fetchOrTell(load);
    if (!latest) return;
    page.setData(latest);
    let isOpen = true;
    function onChange(changed: Partial<BusinessDataList>): void {
      if (isOpen) page.setData(know({ ...known.current!, ...changed }));
      // An upload that the member didn't wait for.
      else void page.reload();
    }
    openPage<'save'>(<EditBusinessProfileScreen businessData={latest} onChange={onChange} />, {
      callback(result) {
        isOpen = false;
        // Covered meanwhile: whoever sees the old texts thinks that nothing has been saved.
        if (result === 'save') void act(page.reload, { backCancels: true });
      },
    });
  }

  return { page, edit };
}
