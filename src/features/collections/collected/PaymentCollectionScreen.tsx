import { ChevronRight } from 'lucide-react';
import { useCallback, useState } from 'react';
import { ask } from '@/api/ask';
import { type PayTransData, paymentTransactions } from '@/api/payments';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { PillButton } from '@/components/PillButton';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { RowList } from '@/components/RowList';
import { Screen } from '@/components/Screen';
import { SidewaysRow } from '@/components/SidewaysRow';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { PaymentCard } from './PaymentCard';
import styles from './PaymentCollectionScreen.module.css';
import { type PayeeList, RecentAndTopPayeesScreen } from './RecentAndTopPayeesScreen';

interface PaymentCollectionScreenProps {
  /** The creator sees what everybody paid, others what they paid themselves. */
  isCreator: boolean;
  groupId: string;
  /** The lists of who has paid that the creator shows to others. */
  shown: Record<PayeeList, boolean>;
}

type Order = 'latest' | 'old' | 'atoz' | 'ztoa' | 'less' | 'more';

/** What members have paid into the collection of their group. */
export function PaymentCollectionScreen({ isCreator, groupId, shown }: PaymentCollectionScreenProps) {
  const [sortBy, setSortBy] = useState<Order>('latest');
  const list = usePagedList({ sortBy }, async (page) => {
    const user_id = isCreator ? '' : globals.userID;
    const { data, loadMore } = await ask(paymentTransactions, { site_id: groupId, user_id, sortBy, page });
    return { items: data, more: hasMore(loadMore) };
  });
  const { change } = list;
  const draw = useCallback(
    (payment: PayTransData) => (
      <PaymentCard
        payment={payment}
        onChange={(changed) => change((all) => all.map((one) => (one.id === changed.id ? changed : one)))}
      />
    ),
    [change],
  );
  return (
    <Screen title={label('app_str_payment_collection', 'Payment Collection')}>
      <PaginationListing
        list={list}
        placeholder={<Placeholder />}
        empty={<NoDataFound hint={label('app_str_payments_hint', 'Payments to the group appear here')} />}
        header={
          <>
            <Orders onChoose={setSortBy} />
            <RowList>
              {(isCreator || shown.recentPay) && (
                <PayeesEntry
                  groupId={groupId}
                  kind="recentPay"
                  title={label('app_str_recent_payees', 'Recent Payees')}
                />
              )}
              {(isCreator || shown.topDonors) && (
                <PayeesEntry
                  groupId={groupId}
                  kind="topDonors"
                  title={label('app_str_top_ten_payees', 'Top 10 Payees')}
                />
              )}
            </RowList>
          </>
        }
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}

/** As high as a payment's card. */
const Placeholder = () => (
  <CustomShimmer padding="0 16px">
    {repeat(5, (card) => (
      <div key={card} style={{ paddingTop: 12 }}>
        <Bar height={200} radius={14} />
      </div>
    ))}
  </CustomShimmer>
);

function Orders({ onChoose }: { onChoose: (order: Order) => void }) {
  const orders: [Order, string][] = [
    ['latest', label('app_str_latest', 'Latest')],
    ['old', label('app_str_old', 'Old')],
    ['atoz', label('app_str_atoz', 'A-Z')],
    ['ztoa', label('app_str_ztoa', 'Z-A')],
    ['less', label('app_str_lowest_first', 'Lowest First')],
    ['more', label('app_str_highest_first', 'Highest First')],
  ];
  return (
    <SidewaysRow className={styles.orders}>
      <span>{label('app_str_filtered_by', 'Filtered By : ')}</span>
      {orders.map(([order, name]) => (
        <PillButton key={order} onClick={() => onChoose(order)}>
          {name}
        </PillButton>
      ))}
    </SidewaysRow>
  );
}

function PayeesEntry(props: { groupId: string; kind: PayeeList; title: string }) {
  const openPage = useOpenPage();
  return (
    <li>
      <button type="button" className={styles.entry} onClick={() => openPage(<RecentAndTopPayeesScreen {...props} />)}>
        {props.title}
        <ChevronRight size={20} aria-hidden="true" />
      </button>
    </li>
  );
}
