import { ask } from '@/api/ask';
import { paymentDetails } from '@/api/payments';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadForm } from '@/components/placeholders/LoadForm';
import { Screen } from '@/components/Screen';
import { Tabs } from '@/components/Tabs';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { PayFrequentlyScreen } from './PayFrequentlyScreen';
import { PayGroupScreen } from './PayGroupScreen';

interface RecurringPayScreenProps {
  groupId: string;
  groupName: string;
}

/** Where members pay what their group collects. */
export function RecurringPayScreen({ groupId, groupName }: RecurringPayScreenProps) {
  const page = useLoad(groupId, async () => (await ask(paymentDetails, { site_id: groupId })).data);
  const tab = (id: string, title: string, PayTab: typeof PayFrequentlyScreen) => ({
    id,
    title,
    content: (
      <LoadedPage page={page} placeholder={<LoadForm />}>
        {(collection) => <PayTab groupId={groupId} groupName={groupName} collection={collection} />}
      </LoadedPage>
    ),
  });
  const title = `${label('app_str_pay_to', 'Payment to')} ${groupName}`;
  return (
    <Screen fills title={title}>
      <Tabs
        label={title}
        tabs={[
          tab('once', label('app_str_pay_once', 'Pay Once'), PayGroupScreen),
          tab('frequently', label('app_str_pay_frequently', 'Pay Frequently'), PayFrequentlyScreen),
        ]}
      />
    </Screen>
  );
}
