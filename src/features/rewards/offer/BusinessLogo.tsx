import type { RedeemPointOffer } from '@/api/rewards';
import { Picture } from '@/components/Picture';
import styles from './BusinessLogo.module.css';

/** The logo of the business behind an offer. The app's own stands for the club. */
export const BusinessLogo = ({ business, size }: Pick<RedeemPointOffer, 'business'> & { size: number }) => (
  <Picture
    src={business.business_logo_url}
    alt={business.name}
    className={styles.logo}
    style={{ width: size, height: size }}
  />
);
