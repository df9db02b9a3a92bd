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
  /** The business's id, or its slug if a link has opened it. */
  businessId: string;
  isDeepLink?: boolean;
  /** The member who has shared the link. */
  referenceBy?: string;
}

const database = new LocalDatabase();

/** Loads the business of a profile: first the copy on the device, then what the back end has. */
export function useBusiness({ businessId, isDeepLink, referenceBy = '' }: OpenedBusiness) {
  const openPage = useOpenPage();
  /** The record from the back end. Requests after the first one use its id, which a link doesn't have. */
  const known = useRef<BusinessDataList>(null);

  /** Stores a copy of the business on the device. The next opening shows it until the reply comes. */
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

  /** Opens the editor. The business is loaded first, since the one on view may be out of date. */
  async function edit(): Promise<void> {
    const latest = await fetchOrTell(load);
    if (!latest) return;
    page.setData(latest);
    let isOpen = true;
    function onChange(changed: Partial<BusinessDataList>): void {
      if (isOpen) page.setData(know({ ...known.current!, ...changed }));
      // The editor has closed, but an upload has ended for which the member didn't wait.
      else void page.renew();
    }
    openPage<'save'>(<EditBusinessProfileScreen businessData={latest} onChange={onChange} />, {
      callback(result) {
        isOpen = false;
        // Covers the page until the new texts are there. With the old ones on view, it would seem that nothing was
        // saved.
        if (result === 'save') void act(page.reload, { backCancels: true });
      },
    });
  }

  return { page, edit };
}
