import { type ReactNode, useState } from 'react';
import type { SendPayGPayment } from '@/api/payments';
import { LoadedPage } from '@/components/LoadedPage';
import { Picture } from '@/components/Picture';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { Spinner } from '@/components/Spinner';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { settings } from '@/core/settings';
import { useOpenPage, useReplace } from '@/navigation/hooks';
import type { UpiApp } from '@/platform/upi';
import { AmountRow } from '../AmountRow';
import { type GatewayEnd, PaymentWebview } from '../gateway/PaymentWebview';
import { followOrder, makeOrder, type Order, orderToShow, type Purchase, register, setOrdersAside } from '../orders';
import { PaymentStatusScreen } from '../status/PaymentStatusScreen';
import { MaybeUnderWay, reasonIn, Unanswered } from '../Unanswered';
import { mayHavePaid, payInApp, upiFailureText, upiRequestOf } from '../upi/request';
import { UpiApps } from '../upi/UpiApps';
import { useLoadOnce } from '../useLoadOnce';
import styles from './PaymentSelection.module.css';

interface PaymentSelectionProps extends Purchase {
  title: string;
  description: string;
  /** The payment has arrived, and the member sees that. */
  onPaid?: () => void;
  /** The order that the member has just paid, or cancelled. */
  latest?: Order;
}

/**
 * Where a member pays for an event, or to a group, and sees what came of it. As long as that isn't known, it shows the
 * payment instead of the ways to pay, also where it was begun earlier.
 */
export function PaymentSelection(props: PaymentSelectionProps) {
  const { type, id, amount, title, onPaid, latest } = props;
  const purchase = { type, id, amount };
  const page = useLoadOnce(async () => {
    const earlier = await orderToShow(purchase, latest);
    // That changes nothing about the payment, so the member isn't told: the event's page makes up for it.
    if (earlier.order && !earlier.isDoubtful) await register(purchase, earlier.order).catch(() => {});
    return earlier;
  });
  const [isPayingAnew, setPayingAnew] = useState(false);
  const payAnew = () => setOrdersAside(purchase).then(() => setPayingAnew(true));
  const checkAgain = () => act(page.reload, { mayLeave: true });
  if (isPayingAnew || page.data?.order === null) return <WaysToPay {...props} previous={page.data?.last ?? ''} />;
  if (page.data && !page.data.isDoubtful) {
    const outcome = { purchase, title, order: page.data.order, isEarlier: !latest, onPaid };
    return <PaymentStatusScreen {...outcome} onPayAnew={payAnew} />;
  }
  return (
    <Screen title={label('app_str_payment', 'Payment')}>
      {page.data && <MaybeUnderWay order={page.data.order} onRetry={checkAgain} onPay={payAnew} />}
      {page.data === null && page.failure === null && <Waiting />}
      {page.data === null && page.failure !== null && (
        <Unanswered reason={reasonIn(page.failure)} onRetry={page.reload} onUnpaid={payAnew} />
      )}
    </Screen>
  );
}

/** The ways to pay. What came of it takes their place. */
function WaysToPay({ previous, ...props }: PaymentSelectionProps & { previous: string }) {
  const { type, id, amount, title, description } = props;
  const purchase = { type, id, amount };
  const openPage = useOpenPage();
  const replace = useReplace();
  const page = useLoadOnce(() => makeOrder(purchase, previous));
  const follow = (order: Order, stage: Order['stage']) => followOrder(purchase, { ...order, stage });
  const showOutcome = (latest: Order) => replace(<PaymentSelection {...props} latest={latest} />);

  async function payByApp(order: Order, app: UpiApp, link: string): Promise<void> {
    MyApp.hideMessage();
    await follow(order, 'begun');
    const end = await payInApp(app, upiRequestOf(link, amount));
    if (mayHavePaid(end)) return showOutcome(order);
    await follow(order, 'setAside');
    MyApp.showSnackBar(upiFailureText(end));
  }
  function payOnPage(order: Order, url: string): void {
    MyApp.hideMessage();
    const isFollowed = follow(order, 'begun');
    openPage<GatewayEnd>(<PaymentWebview url={url} />, {
      callback: async (end) => {
        await isFollowed;
        if (end === 'cancelled') await follow(order, 'setAside');
        showOutcome(order);
      },
    });
  }

  return (
    <Screen title={label('app_str_payment', 'Payment')}>
      <LoadedPage page={page} placeholder={<Waiting />}>
        {({ ways, order }) => (
          <div className={styles.page}>
            <p className={styles.title}>{title}</p>
            <AmountRow name={label('app_str_amount', 'Amount')} amount={`Rs. ${amount}`} />
            {description && <p className={styles.description}>{description}</p>}
            <Ways
              ways={ways}
              onApp={(app, link) => payByApp(order, app, link)}
              onPage={(url) => payOnPage(order, url)}
            />
          </div>
        )}
      </LoadedPage>
    </Screen>
  );
}

const Waiting = () => (
  <div className={styles.waiting}>
    <Spinner />
  </div>
);

interface WaysProps {
  ways: SendPayGPayment;
  onApp: (app: UpiApp, link: string) => Promise<void>;
  onPage: (url: string) => void;
}

function Ways({ ways, onApp, onPage }: WaysProps) {
  const { payment_upi_link: link, payment_status_up_link: url } = ways;
  return (
    <>
      {link && (
        <Way heading="UPI">
          <UpiApps onChoose={(app) => onApp(app, link)} />
        </Way>
      )}
      {url && (
        <Way heading={label('app_str_other_payment_methods', 'Other Payment Methods')}>
          <div className={styles.gateway}>
            <Picture src={settings.paymentLogo} />
            <span>PayG</span>
            <PillButton onClick={() => onPage(url)}>PAY</PillButton>
          </div>
        </Way>
      )}
    </>
  );
}

const Way = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <section className={styles.ways}>
    <h2>{heading}</h2>
    {children}
  </section>
);
