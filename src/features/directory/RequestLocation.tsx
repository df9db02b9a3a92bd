import { label } from '@/core/LanguageLabels';
import styles from './RequestLocation.module.css';

/** The words that ask the member to turn on their location. They stand in the button that does it. */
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
