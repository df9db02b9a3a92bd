/*
 * Lists a business's offers as rows that open the page of the product or service. One flag,
 * isProduct, runs through everything here: it picks the row's drawing function, the title and the
 * kind of page that opens.
 */
import { ChevronRight } from 'lucide-react';
import type { Products } from '@/api/businesses';
import { LongList } from '@/components/LongList';
import { Picture } from '@/components/Picture';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { useOpenPage } from '@/navigation/hooks';
import styles from './offers.module.css';
import { ViewProductsScreen } from './ViewProductsScreen';

export const offersTitle = (isProduct: boolean): string =>
  isProduct
    ? label('app_str_business_detail_products', 'Products')
    : label('app_str_business_detail_services', 'Services');

/** A product or a service in a list; a tap opens its page. */
function GetProductService({ offer, isProduct }: { offer: Products; isProduct: boolean }) {
  const openPage = useOpenPage();
  // This only describes the page; it is mounted when the row is tapped.
  const page = <ViewProductsScreen title={offersTitle(isProduct)} itemId={textOf(offer.id)} isProduct={isProduct} />;
  return (
    <button type="button" className={styles.row} onClick={() => openPage(page)}>
      <Picture src={textOf(offer.image_url)} />
      <strong>{textOf(offer.name)}</strong>
      <ChevronRight size={20} aria-hidden="true" />
    </button>
  );
}

/** Products or services, one below the other. */
export const OfferList = ({ offers, isProduct }: { offers: readonly Products[]; isProduct: boolean }) => (
  <LongList items={offers}>{isProduct ? drawProduct : drawService}</LongList>
);

/**
 * Both drawing functions stand outside the component, so LongList gets the same function on every
 * render of OfferList, where an inline one would be new each time.
 */
const drawProduct = (offer: Products) => <GetProductService isProduct offer={offer} />;
const drawService = (offer: Products) => <GetProductService isProduct={false} offer={offer} />;
