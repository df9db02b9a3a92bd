import styles from './AdKind.module.css';

/** Whether an ad's owner buys, sells or offers a service, in the back end's words; nothing where these are missing. */
export const AdKind = ({ text }: { text: string }) => text !== '' && <span className={styles.kind}>{text}</span>;
