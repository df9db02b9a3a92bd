import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import styles from './CouponCode.module.css';
import { copyCode } from './copyCode';

/** The code of a claimed offer, in plain sight. */
export const CouponCode = ({ code }: { code: string }) => (
  <div className={styles.coupon}>
    <strong>{code}</strong>
    <PillButton onClick={() => copyCode(code)}>
      {label('app_str_copy_coupon_code', 'Tap to copy this coupon code')}
    </PillButton>
  </div>
);
