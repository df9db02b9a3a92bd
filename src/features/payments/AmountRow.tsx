import styles from './AmountRow.module.css';

/** The name of what is paid for, and the amount. */
export const AmountRow = ({ name, amount }: { name: string; amount: string }) => (
  <p className={styles.amount}>
    {name} <strong>{amount}</strong>
  </p>
);
