/*
 * Draws a paged list of businesses as cards that open on the given stack. Loading and paging
 * belong to the caller's `list`, so different screens can share this with their own requests and
 * their own notice for an empty result.
 */
import { type ReactNode, useCallback } from 'react';
import type { ListedBusiness } from '@/api/directory';
import { PaginationListing } from '@/components/PaginationListing';
import type { PagedList } from '@/components/usePagedList';
import type { PageStack } from '@/navigation/PageStack';
import { BusinessCard } from './BusinessCard';
import { openBusiness } from './openBusiness';

interface BusinessListProps<B extends ListedBusiness> {
  list: PagedList<B>;
  /** The stack on which a tapped business opens. */
  stack: PageStack;
  empty?: ReactNode;
}

export function BusinessList<B extends ListedBusiness>({ list, stack, empty }: BusinessListProps<B>) {
  // The function keeps its identity until the stack changes, so a new render of the parent alone
  // doesn't hand the listing a new way to draw.
  const draw = useCallback(
    (business: ListedBusiness) => (
      <BusinessCard
        logo={business.logo_thumbnail}
        name={business.name}
        ownerName={business.user_name}
        address={business.address}
        categories={business.categories_name_list}
        membershipTypeIcon={business.membership_type_icon}
        onOpen={() => openBusiness(stack, business)}
      />
    ),
    [stack],
  );
  return (
    <PaginationListing list={list} empty={empty}>
      {draw}
    </PaginationListing>
  );
}
