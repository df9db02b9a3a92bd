import styles from './AmountRow.module.css';

/** What the member is about to pay. */
export const AmountRow = ({ name, amount }: { name: string; amount: string }) => (
  <p className={styles.amount}>
    {name} <strong>{amount}</strong>
  </p>
);
