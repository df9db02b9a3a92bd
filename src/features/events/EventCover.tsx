import { Picture } from '@/components/Picture';
import { AssetPath } from '@/core/AssetPath';
import styles from './EventCover.module.css';

/** The picture of an event, as large as what holds it; a calendar stands in for one that isn't there. */
export const EventCover = ({ src }: { src: string }) => (
  <Picture className={styles.cover} src={src} fallback={AssetPath.schedule} />
);
