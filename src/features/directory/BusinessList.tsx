import { type ReactNode, useCallback } from 'react';
import { PaginationListing } from '@/components/PaginationListing';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import type { PagedList } from '@/components/usePagedList';
import { looseFields, type Read, record, textOf } from '@/core/record';
import type { PageStack } from '@/navigation/PageStack';
import { BusinessCard } from './BusinessCard';
import { openBusiness } from './openBusiness';

/** What a row tells of a business, whichever list it is from. */
export const listedBusiness = record(
  looseFields('id', 'name', 'user_name', 'address', 'categories_name_list', 'logo_thumbnail', 'membership_type_icon'),
);
export type ListedBusiness = Read<typeof listedBusiness>;

interface BusinessListProps<B extends ListedBusiness> {
  list: PagedList<B>;
  /** Where a tapped business opens. */
  stack: PageStack;
  empty: ReactNode;
}

export function BusinessList<B extends ListedBusiness>({ list, stack, empty }: BusinessListProps<B>) {
  const draw = useCallback(
    (business: ListedBusiness) => (
      <BusinessCard
        logo={textOf(business.logo_thumbnail)}
        name={textOf(business.name)}
        ownerName={textOf(business.user_name)}
        address={textOf(business.address)}
        categories={textOf(business.categories_name_list)}
        membershipTypeIcon={textOf(business.membership_type_icon)}
        onOpen={() => openBusiness(stack, { ...business, picture: business.logo_thumbnail })}
      />
    ),
    [stack],
  );
  return (
    <PaginationListing list={list} placeholder={<LoadBusinessListing />} empty={empty}>
      {draw}
    </PaginationListing>
  );
}
