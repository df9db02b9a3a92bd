import { useState } from 'react';
import { Refused } from '@/api/ask';
import { MyApp, withLoading } from '@/core/MyApp';
import { useOpenPage } from '@/navigation/hooks';
import { rootStack } from '@/navigation/PageStack';
import { type GatewayEnd, PaymentWebview } from './gateway/PaymentWebview';

/** Whether a page may offer to pay: not while a payment runs, nor before it is known what became of one. */
type Stage = 'open' | 'paying' | 'unanswered';

interface Settling {
  stage: Stage;
  setStage: (stage: Stage) => void;
  /** Pays on the gateway's page, in the window opened `ahead` for it if any, and settles once that has closed. */
  openGateway: (url: string, ahead?: Window | null) => void;
  /** Asks what has become of the payment, and asks again after a failure. */
  settle: (end?: GatewayEnd) => Promise<void>;
}

/**
 * Somebody who has just paid and reads "try again" would pay again: unless the back end has words of its own, only those
 * who have asked what became of their payment are told why that isn't known.
 */
export function tellUnanswered(failure: unknown, hasAsked: boolean): void {
  if (hasAsked || (failure instanceof Refused && failure.message !== '')) MyApp.showFailure(failure);
}

/**
 * Keeps a member from paying twice. `ask` finds out what has become of the payment, and `show` shows it to those who
 * have waited for that: others can ask again.
 */
export function useSettling<Answer>(
  ask: (end?: GatewayEnd) => Promise<Answer>,
  show: (answer: Answer) => void,
): Settling {
  const openPage = useOpenPage();
  const [stage, setStage] = useState<Stage>('open');
  async function settle(end?: GatewayEnd): Promise<void> {
    setStage('paying');
    try {
      const answer = await withLoading(ask(end), { mayLeave: true });
      // A session can end meanwhile: its member sees the answer once they have signed in again.
      await rootStack.uncovered();
      show(answer);
    } catch (error) {
      setStage('unanswered');
      tellUnanswered(error, stage === 'unanswered');
    }
  }
  function openGateway(url: string, ahead?: Window | null): void {
    setStage('paying');
    openPage(<PaymentWebview url={url} ahead={ahead} />, { callback: settle });
  }
  return { stage, setStage, openGateway, settle };
}
