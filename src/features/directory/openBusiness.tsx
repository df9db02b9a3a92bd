import { type Loose, textOf } from '../../core/record';
import type { PageStack } from '../../navigation/PageStack';
import { RouteGenerator } from '../../navigation/RouteGenerator';
import { TabbedBusinessProfile } from '../business-profile';

/** Opens somebody's business from a list. */
export function openBusiness(stack: PageStack, { id, name }: { id: Loose; name: Loose }): void {
  RouteGenerator.newPageWithouName(
    stack,
    <TabbedBusinessProfile isOtherUser isDeepLink={false} businessId={textOf(id)} name={textOf(name)} referenceBy="" />,
  );
}
