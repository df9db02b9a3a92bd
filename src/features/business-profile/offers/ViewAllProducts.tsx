import type { Products, Services } from '@/api/businesses';
import { Screen } from '@/components/Screen';
import { OfferList, offersTitle } from './GetProductService';
import styles from './offers.module.css';

interface ViewAllProductsProps {
  products: readonly Products[];
  services: readonly Services[];
  /** True shows the products, false the services. */
  isProduct: boolean;
}

/** All products or all services of a business. */
export function ViewAllProducts({ products, services, isProduct }: ViewAllProductsProps) {
  return (
    <Screen title={offersTitle(isProduct)}>
      <div className={styles.all}>
        <OfferList offers={isProduct ? products : services} isProduct={isProduct} />
      </div>
    </Screen>
  );
}
