import { label } from '@/core/LanguageLabels';
import styles from './RequestLocation.module.css';

/** Asks the member to let the app know where they are. What holds it is the button that does it. */
export function RequestLocation() {
  return (
    <span className={styles.prompt}>
      {label(
        'app_str_please_turn_on_location_to_get_nearby_businesses',
        'Please turn on your location to see the businesses near you',
      )}
      <span className={styles.enable}>{label('app_str_enable_location', 'Enable location')}</span>
    </span>
  );
}
