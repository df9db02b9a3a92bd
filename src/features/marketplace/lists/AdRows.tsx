import type { ReactNode } from 'react';
import type { Advertisement } from '@/api/marketplace';
import { PaginationListing } from '@/components/PaginationListing';
import { type PagedList, usePagedList } from '@/components/usePagedList';
import { adsOf } from '../store';
import { CustomMarketPlaceItem, LoadAds } from './CustomMarketPlaceItem';

/** Loads a list of ads, which comes whole. `load` is its request. */
export const useAds = <Ad extends Advertisement>(load: () => Parameters<typeof adsOf<Ad>>[0]): PagedList<Ad> =>
  usePagedList('ads', async () => ({ items: await adsOf(load()), more: false }));

interface AdRowsProps<Ad extends Advertisement> {
  list: PagedList<Ad>;
  /** Stands above the rows. */
  header?: ReactNode;
  empty?: ReactNode;
  /** Draws a row, if that isn't the usual one. */
  children?: (ad: Ad) => ReactNode;
}

/** The rows of a list of ads, or why there are none. */
export function AdRows<Ad extends Advertisement>(props: AdRowsProps<Ad>) {
  const { list, header, empty, children = drawAd } = props;
  return (
    <PaginationListing list={list} header={header} placeholder={<LoadAds />} empty={empty}>
      {children}
    </PaginationListing>
  );
}

const drawAd = (ad: Advertisement) => <CustomMarketPlaceItem ad={ad} />;
export const drawAdOfMember = (ad: Advertisement) => <CustomMarketPlaceItem ad={ad} isOfMember />;
