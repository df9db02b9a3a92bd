import { AppWindow } from 'lucide-react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Notice } from '@/components/Notice';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { ConformationBottomsheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { withLoading } from '@/core/MyApp';
import { pageQuestion } from '@/core/pageQuestion';
import { settings } from '@/core/settings';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { openPayPage, openPayWindow, type PayPage } from '@/platform/payPage';

const paymentTitle = () => label('app_str_payment', 'Payment');
const question = () => ({
  text: label('app_str_are_you_sure_you_want_cancel_this_payment', 'Are you sure you want cancel this payment ?'),
  yes: label('app_str_cancel', 'Cancel'),
  no: label('app_str_continue', 'Continue'),
});

/**
 * Why the page has closed: 'cancelled' if the member gave up paying, or the `news` that they have to read before they
 * pay. It closes without a result if they may have paid.
 */
export type GatewayEnd = 'cancelled' | { news: string };

interface PaymentWebviewProps {
  url: string;
  /** The window for the gateway's page, if it was opened before the address was known. */
  ahead?: Window | null;
  /**
   * Asked before the gateway's page opens once more: why the member shouldn't pay any more, in words for them, or null.
   */
  askForNews?: () => Promise<string | null>;
}

/**
 * Lies below the gateway's page, which has a window of its own, and closes with it. Afterwards, ask the back end what
 * was paid: neither a success page nor "Cancel" tells for sure.
 */
export function PaymentWebview({ url, ahead, askForNews }: PaymentWebviewProps) {
  const close = useClose<GatewayEnd>();
  const page = useRef<PayPage | null>(null);
  const closeQuestion = useRef<(() => void) | null>(null);
  const [isShown, setShown] = useState(true);

  function end(how?: GatewayEnd): void {
    closeQuestion.current?.();
    page.current?.close();
    page.current = null;
    close(how);
  }
  function askToCancel(): void {
    if (closeQuestion.current) return;
    const { text, yes, no } = question();
    const sheet = (
      <ConformationBottomsheet
        title={paymentTitle()}
        message={text}
        leftText={yes}
        rightText={no}
        onLeft={() => end('cancelled')}
        onRight={() => closeQuestion.current?.()}
      />
    );
    const forget = () => {
      closeQuestion.current = null;
    };
    closeQuestion.current = showSheet(sheet, { callback: forget });
  }
  async function open(ready?: Window | null): Promise<void> {
    const endings = settings.paymentSuccessUrls;
    const asks = { question: question(), pageQuestion: pageQuestion() };
    const opened = openPayPage(url, { title: paymentTitle(), ...asks, endings }, ready);
    page.current = opened;
    setShown(opened !== null);
    const how = await opened?.ended;
    if (!opened || page.current !== opened) return;
    page.current = null;
    setShown(false);
    if (how === 'closed') askToCancel();
    else end(how === 'left' ? 'cancelled' : undefined);
  }

  async function openAgain(): Promise<void> {
    const gateway = openPayWindow(label('app_str_loading', 'Loading'));
    const news = askForNews ? await withLoading(askForNews()) : null;
    if (!news) return open(gateway);
    gateway?.close();
    end({ news });
  }

  const start = useEffectEvent(() => open(ahead));
  useEffect(() => {
    void start();
    // If the app leaves this page by itself, the gateway's window stays open, so that the member can finish paying.
    return () => {
      page.current = null;
    };
  }, []);
  useBackGuard(() => {
    askToCancel();
    return true;
  });

  return (
    <Screen title={label('app_str_appname', '')} name={label('app_str_payment', 'Payment')}>
      <Notice
        picture={<AppWindow size={48} strokeWidth={1.4} />}
        text={
          isShown
            ? label('app_str_payment_in_window', 'Please pay in the window that has opened.')
            : label('app_str_payment_no_window', 'The payment page isn’t open.')
        }
      >
        <PillButton onClick={() => (page.current ? page.current.focus() : void openAgain())}>
          {label('app_str_open_payment_page', 'Open the payment page')}
        </PillButton>
        {!isShown && (
          // The member may have paid before they closed the window.
          <PillButton onClick={() => end()}>{label('app_str_check_status', 'Check Status')}</PillButton>
        )}
      </Notice>
    </Screen>
  );
}
