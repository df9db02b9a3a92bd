import { Smartphone } from 'lucide-react';
import { ActionButton } from '@/components/ActionButton';
import { label } from '@/core/LanguageLabels';
import { installedUpiApps, type UpiApp } from '@/platform/upi';
import styles from './UpiApps.module.css';

/** The UPI apps on this phone. A tap pays in one of them. */
export function UpiApps({ onChoose }: { onChoose: (app: UpiApp) => Promise<unknown> }) {
  const apps = installedUpiApps();
  if (apps.length === 0) {
    return <p className={styles.none}>{label('app_str_not_found_upi_app', 'No apps found to handle transaction.')}</p>;
  }
  return (
    <div className={styles.apps}>
      {apps.map((app) => (
        <ActionButton key={app.name} className={styles.app} onClick={() => onChoose(app)}>
          <Smartphone size={36} strokeWidth={1.4} aria-hidden="true" />
          {app.name || label('app_str_upi_app', 'UPI app')}
        </ActionButton>
      ))}
    </div>
  );
}
