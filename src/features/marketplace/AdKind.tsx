import { choiceText } from '@/core/choiceText';
import styles from './AdKind.module.css';

/** Whether an ad's owner buys, sells or offers a service; nothing where the back end doesn't tell. */
export const AdKind = ({ text }: { text: string }) =>
  text !== '' && <span className={styles.kind}>{choiceText(text)}</span>;
