import { type Loose, textOf } from '@/core/record';
import { TabbedBusinessProfile } from '@/features/business-profile';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { addToVisitedBusinesses } from './search/visits';

interface Opened {
  id: Loose;
  name: Loose;
  picture: Loose;
}

/** Opens somebody's business from a list, and remembers the visit. */
export function openBusiness(stack: PageStack, { id, name, picture }: Opened): void {
  void addToVisitedBusinesses({ id: textOf(id), name: textOf(name), picture: textOf(picture) });
  RouteGenerator.newPageWithouName(
    stack,
    <TabbedBusinessProfile isOtherUser isDeepLink={false} businessId={textOf(id)} name={textOf(name)} referenceBy="" />,
  );
}
