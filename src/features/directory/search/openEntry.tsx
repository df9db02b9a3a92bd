import { MainExtendedViewScreen } from '@/features/business-profile';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { SubcategoriesScreen } from '..';
import { openBusiness } from '../openBusiness';
import type { Entry } from './entries';

/** Opens a business, place, person or category that was found. */
export function openEntry(stack: PageStack, entry: Pick<Entry, 'kind' | 'id' | 'name' | 'picture'>): void {
  const { kind, id } = entry;
  if (kind === 'business') {
    openBusiness(stack, entry);
    return;
  }
  const isCategory = kind === 'category';
  RouteGenerator.newPageWithouName(
    stack,
    isCategory ? <SubcategoriesScreen categorySlug={id} /> : <MainExtendedViewScreen entityId={id} />,
  );
}
