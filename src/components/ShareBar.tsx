import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { ActionButton } from './ActionButton';
import { IconButton } from './IconButton';
import styles from './ShareBar.module.css';

/** The icons of apps that members like to share with. Each opens the system's own list of apps. */
export function ShareBar({ onShare }: { onShare: () => Promise<unknown> }) {
  const apps: [name: string, icon: string][] = [
    ['Facebook', AssetPath.facebook],
    ['WhatsApp', AssetPath.whatsapp],
    ['Instagram', AssetPath.instagram],
  ];
  const share = label('app_str_share_app', 'Share');
  return (
    <div className={styles.bar}>
      {apps.map(([name, icon]) => (
        <IconButton key={name} name={`${share}: ${name}`} onClick={onShare}>
          <img src={icon} alt="" width={22} height={22} />
        </IconButton>
      ))}
      <ActionButton className={styles.share} onClick={onShare}>
        {share}
      </ActionButton>
    </div>
  );
}
