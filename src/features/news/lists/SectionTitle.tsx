import styles from './SectionTitle.module.css';

export const SectionTitle = ({ text }: { text: string }) => <h2 className={styles.title}>{text}</h2>;
