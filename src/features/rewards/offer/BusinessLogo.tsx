import type { RedeemPointOffer } from '@/api/rewards';
import { Picture } from '@/components/Picture';
import styles from './BusinessLogo.module.css';

/** Whose offer it is: the app's own logo stands for the club. */
export const BusinessLogo = ({ business, size }: Pick<RedeemPointOffer, 'business'> & { size: number }) => (
  <Picture
    src={business.business_logo_url}
    alt={business.name}
    className={styles.logo}
    style={{ width: size, height: size }}
  />
);
