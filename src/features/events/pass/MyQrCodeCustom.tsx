import type { Ref } from 'react';
import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import styles from './MyQrCodeCustom.module.css';

export interface BusinessCode {
  business_id: string;
  name: string;
  address: string;
  /** The member's picture. */
  photo: string;
  /** The picture of the code. */
  url: string;
}

/** The card with a business's code. It is also shared and saved as a picture. */
export function MyQrCodeCustom({ ref, code }: { ref: Ref<HTMLDivElement>; code: BusinessCode }) {
  return (
    <div ref={ref} data-card className={styles.ground}>
      <img className={styles.logo} src={AssetPath.app_logo} alt="" />
      <div className={styles.card}>
        <Picture className={styles.photo} src={code.photo} fallback={AssetPath.dummy_profile} />
        {/* Not a `Picture`, which shows something else if the code is missing: the card would be saved with that. */}
        <img className={styles.code} src={code.url} alt={label('app_str_my_code', 'My code')} />
        <p className={styles.name}>{code.name}</p>
        {code.address && <p className={styles.address}>{code.address}</p>}
      </div>
    </div>
  );
}
