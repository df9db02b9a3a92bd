import { type Loose, textOf } from '@/core/record';
import { MainExtendedViewScreen, TabbedBusinessProfile } from '@/features/business-profile';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';

interface Opened {
  id: Loose;
  name: Loose;
  /** "0" for a business whose page looks like that of a place. */
  is_normal_view?: Loose;
}

/** Opens the page of a business from a list. */
export function openBusiness(stack: PageStack, business: Opened): void {
  const businessId = textOf(business.id);
  const name = textOf(business.name);
  RouteGenerator.newPageWithouName(
    stack,
    textOf(business.is_normal_view) === '0' ? (
      <MainExtendedViewScreen entityId={businessId} />
    ) : (
      <TabbedBusinessProfile isOtherUser businessId={businessId} name={name} />
    ),
  );
}
