import { ArrowUpDown } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import styles from './SortBar.module.css';
import { Sheet } from './sheets';

interface SortBarProps<Order extends string> {
  text: string;
  /** The orders to choose from, each with its name. */
  orders: readonly (readonly [Order, string])[];
  chosen: Order;
  onChoose: (order: Order) => void;
}

/** A button above a list, which opens a sheet with the list's orders. */
export function SortBar<Order extends string>({ text, ...choice }: SortBarProps<Order>) {
  return (
    <button type="button" className={styles.bar} onClick={() => showSheet(<SortSheet {...choice} />)}>
      {text}
      <ArrowUpDown size={18} aria-hidden="true" />
    </button>
  );
}

function SortSheet<Order extends string>({ orders, chosen, onChoose }: Omit<SortBarProps<Order>, 'text'>) {
  const close = useClose();
  const choose = (order: Order) => {
    close();
    onChoose(order);
  };
  return (
    <Sheet isTitled label={label('app_str_marketplace_sort_by', 'Sort by')}>
      <div className={styles.sheet}>
        {orders.map(([order, name]) => (
          <button type="button" key={order} aria-pressed={order === chosen} onClick={() => choose(order)}>
            {name}
          </button>
        ))}
      </div>
    </Sheet>
  );
}
