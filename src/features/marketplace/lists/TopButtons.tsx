import { Funnel } from 'lucide-react';
import { SortBar } from '@/components/SortBar';
import { label } from '@/core/LanguageLabels';
import { showPage } from '@/navigation/RouteGenerator';
import { MarketPlaceFilterPage } from './MarketPlaceFilterPage';
import styles from './TopButtons.module.css';

/** Returns the orders that the back end knows, by its names for them. */
export const adOrders = () =>
  [
    ['promoted', label('app_str_sort_by_relevance', 'Relevance')],
    ['popular', label('app_str_sort_by_popular', 'Popular')],
    ['nearMe', label('app_str_sort_by_near_me', 'Near me')],
    ['atoz', label('app_str_sort_by_a_to_z', 'A-Z')],
    ['ztoa', label('app_str_sort_by_z_to_a', 'Z-A')],
  ] as const;
export type AdOrder = ReturnType<typeof adOrders>[number][0];

interface TopButtonsProps {
  chosen: AdOrder;
  onChoose: (order: AdOrder) => void;
}

/** The buttons that sort and narrow the list below. */
export function TopButtons(props: TopButtonsProps) {
  return (
    <div className={styles.bar}>
      <SortBar text={label('app_str_marketplace_sort_by', 'Sort by')} orders={adOrders()} {...props} />
      <button type="button" onClick={() => showPage(<MarketPlaceFilterPage />)}>
        {label('app_str_filter', 'Filter')}
        <Funnel size={18} aria-hidden="true" />
      </button>
    </div>
  );
}
