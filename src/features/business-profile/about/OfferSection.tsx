import type { Products } from '@/api/businesses';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { OfferList, offersTitle } from '../offers/GetProductService';
import { ViewAllProducts } from '../offers/ViewAllProducts';
import { Section } from '../Section';

/** With this many products or services, there is a button for a page with all of them. */
const MANY = 4;

interface OfferSectionProps {
  offers: readonly Products[];
  isProduct: boolean;
  /** How many show here at most. */
  most: number;
}

/** The products or the services of a business. Nothing if there are none. */
export function OfferSection({ offers, isProduct, most }: OfferSectionProps) {
  const openPage = useOpenPage();
  if (offers.length === 0) return null;
  const all = (
    <ViewAllProducts isProduct={isProduct} products={isProduct ? offers : []} services={isProduct ? [] : offers} />
  );
  return (
    <Section
      title={offersTitle(isProduct)}
      action={
        offers.length >= MANY && (
          <TextButton onClick={() => openPage(all)}>{label('app_str_business_view_all', 'View All')}</TextButton>
        )
      }
    >
      <OfferList offers={offers.slice(0, most)} isProduct={isProduct} />
    </Section>
  );
}
