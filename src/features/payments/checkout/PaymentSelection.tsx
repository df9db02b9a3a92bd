import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { SendPayGPayment } from '@/api/payments';
import { LoadedPage } from '@/components/LoadedPage';
import { Picture } from '@/components/Picture';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { Spinner } from '@/components/Spinner';
import { GivenUp } from '@/core/GivenUp';
import { label } from '@/core/LanguageLabels';
import { act, MyApp, withLoading } from '@/core/MyApp';
import { settings } from '@/core/settings';
import { useClose, useOnTop, useOpenPage, useReplace } from '@/navigation/hooks';
import { openPayWindow } from '@/platform/payPage';
import type { UpiApp } from '@/platform/upi';
import { AmountRow } from '../AmountRow';
import { type GatewayEnd, PaymentWebview } from '../gateway/PaymentWebview';
import {
  checkoutInUse,
  type Earlier,
  FRESH,
  followOrder,
  makeOrder,
  type Order,
  orderToShow,
  type Purchase,
  refusalToJoin,
  setOrdersAside,
} from '../orders';
import { PaymentStatusScreen } from '../status/PaymentStatusScreen';
import { MaybeUnderWay, reasonIn, Unanswered } from '../Unanswered';
import { mayHavePaid, payInApp, upiFailureText, upiRequestOf } from '../upi/request';
import { UpiApps } from '../upi/UpiApps';
import { useLoadOnce } from '../useLoadOnce';
import styles from './PaymentSelection.module.css';

interface PaymentSelectionProps extends Purchase {
  title: string;
  description: string;
  /**
   * Asks what has changed about the thing since this page opened, so that the member shouldn't pay for it unseen.
   * Returns that in words for them, or null.
   */
  askForNews?: () => Promise<string | null>;
  /** Called when the payment has arrived and the member sees that. */
  onPaid?: () => void;
  /** The order that the member has just paid, or cancelled. */
  latest?: Order;
  /** When the member came to the checkout, if this page takes the place of another one there. */
  opened?: number;
}

/**
 * The page on which a member pays for an event or to a group. Afterwards it shows what has become of the payment. It
 * also shows earlier payments first, as long as their end isn't known.
 */
export function PaymentSelection(props: PaymentSelectionProps) {
  const { type, id, amount, title, onPaid, latest } = props;
  const purchase = { type, id, amount };
  const [opened] = useState(() => props.opened ?? Date.now());
  const isPayingAnew = useRef(false);
  const doubtful = useRef('');
  const page = useLoadOnce(async () => {
    const earlier = isPayingAnew.current
      ? await orderToShow(purchase).catch(orderNothing)
      : await orderToShow(purchase, latest, doubtful.current);
    doubtful.current = earlier.isDoubtful ? earlier.order!.order_id : '';
    if (earlier.isDoubtful && isPayingAnew.current) return { ...earlier, order: null, refusal: '' };
    const isKnown = earlier.order !== null && !earlier.isDoubtful;
    return { ...earlier, refusal: isKnown ? await refusalToJoin(purchase, earlier.order!) : '' };
  });
  const checkAgain = () => act(page.reload, { backCancels: true });
  /**
   * Lets the member pay once more. Orders that they have begun are set aside: these only show if their money has
   * arrived.
   */
  const payAnew = () =>
    act(
      async () => {
        isPayingAnew.current = true;
        await setOrdersAside(purchase);
        await page.reload();
      },
      { backCancels: true },
    );
  const onTop = useOnTop();
  const hasOutcome = page.data !== null && page.data.order !== null && !page.data.isDoubtful;
  // Members who have left the outcome by the dashboard's tabs may not see it again: the dashboard then tells them.
  const isInUse = onTop || !hasOutcome;
  useEffect(() => (isInUse ? checkoutInUse({ type, id }) : undefined), [isInUse, type, id]);

  if (page.data?.order === null) return <WaysToPay {...props} opened={opened} earlier={page.data} />;
  if (page.data && !page.data.isDoubtful) {
    const { order, isEarlier, refusal } = page.data;
    // This page also checks the payment by itself. With another order or status, it starts afresh.
    return (
      <PaymentStatusScreen
        key={`${order.order_id} ${order.status}`}
        {...{ purchase, title, order, isEarlier, refusal, onPaid }}
        onPayAnew={payAnew}
      />
    );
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

/** Lets the member pay if no reply tells of earlier payments. */
function orderNothing(failure: unknown): Earlier {
  if (failure instanceof GivenUp) throw failure;
  return { order: null, isEarlier: false, isDoubtful: false, last: '', isUnanswered: true };
}

/** The ways to pay. Afterwards, what has become of the payment takes their place. */
function WaysToPay({ earlier, ...props }: PaymentSelectionProps & { earlier: Earlier; opened: number }) {
  const { type, id, amount, title, description, askForNews, opened } = props;
  const purchase = { type, id, amount };
  const openPage = useOpenPage();
  const replace = useReplace();
  const close = useClose();
  const page = useLoadOnce(() => makeOrder(purchase, earlier.last));
  const follow = (order: Order, stage: Order['stage']) => followOrder(purchase, { ...order, stage });
  const showOutcome = (latest?: Order) => replace(<PaymentSelection {...props} latest={latest} />);
  /** Leads the member back to the event, which isn't as they have seen it. */
  function leaveFor(news: string): void {
    close();
    MyApp.showSnackBar(news);
  }
  /**
   * Whether the member still has to pay. While the checkout was open, an order for the event that was set aside may have
   * been paid, or one on another device. And if nobody answered before, an earlier payment may have arrived. If the event
   * has changed, the member looks at it again first.
   */
  async function isStillToPay(): Promise<boolean> {
    if (!earlier.isUnanswered && (type === 'group' || Date.now() - opened < FRESH)) return true;
    const [{ order, isDoubtful }, news] = await withLoading(
      Promise.all([orderToShow(purchase).catch(orderNothing), askForNews?.()]),
    );
    if (order !== null && !isDoubtful) {
      showOutcome();
      return false;
    }
    if (!news) return true;
    leaveFor(news);
    return false;
  }

  async function payByApp(order: Order, app: UpiApp, link: string): Promise<void> {
    MyApp.hideMessage();
    if (!(await isStillToPay())) return;
    await follow(order, 'begun');
    const end = await payInApp(app, upiRequestOf(link, amount));
    if (mayHavePaid(end)) return showOutcome(order);
    await follow(order, 'setAside');
    MyApp.showSnackBar(upiFailureText(end));
  }
  async function payOnPage(order: Order, url: string): Promise<void> {
    MyApp.hideMessage();
    const gateway = openPayWindow(label('app_str_loading', 'Loading'));
    if (!(await isStillToPay())) return gateway?.close();
    await follow(order, 'begun');
    openPage<GatewayEnd>(<PaymentWebview url={url} ahead={gateway} askForNews={askForNews} />, {
      callback: async (end) => {
        if (end !== undefined) await follow(order, 'setAside');
        if (typeof end === 'object') leaveFor(end.news);
        else showOutcome(order);
      },
    });
  }

  return (
    <Screen title={label('app_str_payment', 'Payment')}>
      {/* A refused order for an event gets no Retry: the price has changed, and the event's page has the new one. */}
      <LoadedPage page={page} placeholder={<Waiting />} mayBeGone={type === 'event'}>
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
  onPage: (url: string) => Promise<void>;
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
