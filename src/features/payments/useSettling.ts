import { useState } from 'react';
import { MyApp, withLoading } from '@/core/MyApp';
import type { GatewayEnd } from './gateway/PaymentWebview';

/** Whether a page may offer to pay: not while a payment runs, nor before it is known what became of one. */
type Stage = 'open' | 'paying' | 'unanswered';

interface Settling {
  stage: Stage;
  setStage: (stage: Stage) => void;
  /** Asks what has become of the payment, and asks again after a failure. */
  settle: (end?: GatewayEnd) => Promise<void>;
}

/** Keeps a member from paying twice. `ask` finds out what has become of the payment, and shows it. */
export function useSettling(ask: (end?: GatewayEnd) => Promise<unknown>): Settling {
  const [stage, setStage] = useState<Stage>('open');
  async function settle(end?: GatewayEnd): Promise<void> {
    setStage('paying');
    try {
      await withLoading(ask(end));
    } catch (error) {
      setStage('unanswered');
      MyApp.showFailure(error);
    }
  }
  return { stage, setStage, settle };
}
