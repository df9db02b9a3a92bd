import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import styles from './NoDataFound.module.css';

/** Stands where a list or a page has nothing to show. */
export function NoDataFound() {
  return (
    <div className={styles.center}>
      <img src={AssetPath.no_record_found} alt="" width={150} />
      <p>{label('app_str_no_data_found', 'No data found')}</p>
    </div>
  );
}
