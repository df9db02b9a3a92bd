import { ask } from '@/api/ask';
import { getGroupPaymentTopDonors, type RecentPaymentData } from '@/api/payments';
import { LoadedPage } from '@/components/LoadedPage';
import { LongList } from '@/components/LongList';
import { NoDataFound } from '@/components/Notice';
import { Portrait } from '@/components/Portrait';
import { Bar, Circle, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { memberName } from '@/core/memberName';
import styles from './RecentAndTopPayeesScreen.module.css';

export type PayeeList = 'recentPay' | 'topDonors';

interface RecentAndTopPayeesScreenProps {
  title: string;
  groupId: string;
  kind: PayeeList;
}

/** Who has paid into a group's collection. */
export function RecentAndTopPayeesScreen({ title, groupId, kind }: RecentAndTopPayeesScreenProps) {
  const page = useLoad(
    [groupId, kind],
    async () => (await ask(getGroupPaymentTopDonors, { groupId, type: kind })).data,
  );
  return (
    <Screen title={title}>
      <LoadedPage page={page} placeholder={<Placeholder />}>
        {(payees) =>
          payees.length > 0 ? (
            // biome-ignore lint/a11y/noNoninteractiveTabindex: there is nothing to tap, and keys must scroll it
            <section aria-label={title} tabIndex={0}>
              <LongList items={payees}>{drawPayee}</LongList>
            </section>
          ) : (
            <NoDataFound hint={label('app_str_payees_hint', 'Those who pay appear here')} />
          )
        }
      </LoadedPage>
    </Screen>
  );
}

const drawPayee = ({ user, transaction_amount, transactionDate }: RecentPaymentData) => (
  <div className={styles.payee}>
    <Portrait src={user.profile_url} />
    <div>
      <p>
        {memberName(user.name)} <span>{transaction_amount && `₹ ${transaction_amount}`}</span>
      </p>
      <p className={styles.business}>
        {user.singlebusiness.name} <span>{transactionDate}</span>
      </p>
    </div>
  </div>
);

const Placeholder = () => (
  <CustomShimmer>
    {repeat(10, (row) => (
      <div key={row} className={styles.payee}>
        <Circle size={50} />
        <Bar height={42} radius={8} />
      </div>
    ))}
  </CustomShimmer>
);
