import { type ReactNode, useRef, useState } from 'react';
import { Refused } from '@/api/ask';
import type { SendPayGPayment } from '@/api/payments';
import { LoadedPage } from '@/components/LoadedPage';
import { Picture } from '@/components/Picture';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { Spinner } from '@/components/Spinner';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { settings } from '@/core/settings';
import { noteSettled, noteUnsettled } from '@/core/unsettledPayments';
import { useClose, useOpenPage } from '@/navigation/hooks';
import type { UpiApp } from '@/platform/upi';
import { AmountRow } from '../AmountRow';
import { earlierPayment, orderPayment, type Purchase, settlePayment } from '../settlement';
import { PaymentStatusScreen } from '../status/PaymentStatusScreen';
import { Unanswered } from '../Unanswered';
import { mayHavePaid, payInApp, upiFailureText, upiRequestOf } from '../upi/request';
import { UpiApps } from '../upi/UpiApps';
import { useLoadOnce } from '../useLoadOnce';
import { tellUnanswered, useSettling } from '../useSettling';
import styles from './PaymentSelection.module.css';

interface PaymentSelectionProps extends Purchase {
  title: string;
  description: string;
  /** The payment has arrived, and the member sees that. */
  onPaid?: () => void;
}

/**
 * Where a member pays for an event, or to a group. As long as nobody knows what became of an earlier payment, it shows
 * that one instead.
 */
export function PaymentSelection(props: PaymentSelectionProps) {
  const { type, id, amount, title, onPaid } = props;
  const purchase = { type, id, amount };
  const hasAsked = useRef(false);
  const page = useLoadOnce(async () => {
    try {
      return { earlier: await earlierPayment(purchase) };
    } catch (failure) {
      tellUnanswered(failure, hasAsked.current);
      throw failure;
    }
  });
  const checkAgain = () => {
    hasAsked.current = true;
    MyApp.hideMessage();
    return page.reload();
  };
  const [isPayingAgain, setPayingAgain] = useState(false);
  const payAgain = () => noteSettled(purchase).then(() => setPayingAgain(true));
  if (isPayingAgain || page.data?.earlier === null) return <Checkout {...props} />;
  if (page.data) {
    const outcome = { purchase, title, report: page.data.earlier, onPaid };
    return <PaymentStatusScreen {...outcome} onPayAgain={payAgain} />;
  }
  return (
    <Screen title={label('app_str_payment', 'Payment')}>
      {page.failure === null ? (
        <Waiting />
      ) : (
        // Where the back end knows nothing of the payment, it may never tell more.
        <Unanswered onRetry={checkAgain} onUnpaid={page.failure instanceof Refused ? payAgain : undefined} />
      )}
    </Screen>
  );
}

/** The ways to pay. It closes together with the page that shows what came of it. */
function Checkout({ title, description, onPaid, ...purchase }: PaymentSelectionProps) {
  const openPage = useOpenPage();
  const close = useClose();
  const order = useLoadOnce(() => orderPayment(purchase));
  const { stage, openGateway, settle } = useSettling(
    (end) => settlePayment(purchase, { isCancelled: end === 'cancelled' }),
    (report) => {
      const result = <PaymentStatusScreen purchase={purchase} title={title} report={report} onPaid={onPaid} />;
      openPage(result, { callback: () => close() });
    },
  );

  async function payByApp(app: UpiApp, link: string): Promise<void> {
    MyApp.hideMessage();
    await noteUnsettled(purchase);
    const end = await payInApp(app, upiRequestOf(link, purchase.amount));
    if (mayHavePaid(end)) return settle();
    await noteSettled(purchase);
    MyApp.showSnackBar(upiFailureText(end));
  }
  function payOnPage(url: string): void {
    MyApp.hideMessage();
    void noteUnsettled(purchase);
    openGateway(url);
  }

  return (
    <Screen title={label('app_str_payment', 'Payment')}>
      {stage === 'unanswered' && <Unanswered onRetry={settle} />}
      {stage === 'open' && (
        <LoadedPage page={order} placeholder={<Waiting />}>
          {(ways) => (
            <div className={styles.page}>
              <p className={styles.title}>{title}</p>
              <AmountRow name={label('app_str_amount', 'Amount')} amount={`Rs. ${purchase.amount}`} />
              {description && <p className={styles.description}>{description}</p>}
              <WaysToPay order={ways} onApp={payByApp} onPage={payOnPage} />
            </div>
          )}
        </LoadedPage>
      )}
    </Screen>
  );
}

const Waiting = () => (
  <div className={styles.waiting}>
    <Spinner />
  </div>
);

interface WaysToPayProps {
  order: SendPayGPayment;
  onApp: (app: UpiApp, link: string) => Promise<void>;
  onPage: (url: string) => void;
}

function WaysToPay({ order, onApp, onPage }: WaysToPayProps) {
  const { payment_upi_link: link, payment_status_up_link: url } = order;
  return (
    <>
      {link && (
        <Ways heading="UPI">
          <UpiApps onChoose={(app) => onApp(app, link)} />
        </Ways>
      )}
      {url && (
        <Ways heading={label('app_str_other_payment_methods', 'Other Payment Methods')}>
          <div className={styles.gateway}>
            <Picture src={settings.paymentLogo} />
            <span>PayG</span>
            <PillButton onClick={() => onPage(url)}>PAY</PillButton>
          </div>
        </Ways>
      )}
    </>
  );
}

const Ways = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <section className={styles.ways}>
    <h2>{heading}</h2>
    {children}
  </section>
);
