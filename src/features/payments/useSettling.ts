import { useState } from 'react';
import { MyApp, withLoading } from '@/core/MyApp';

/** Whether a page may offer to pay: not while a payment runs, nor before it is known what became of one. */
type Stage = 'open' | 'paying' | 'unanswered';

interface Settling {
  stage: Stage;
  setStage: (stage: Stage) => void;
  /** Asks what has become of the payment, and asks again after a failure. */
  settle: () => Promise<void>;
}

/** Keeps a member from paying twice. `ask` finds out what has become of the payment, and shows it. */
export function useSettling(ask: () => Promise<unknown>): Settling {
  const [stage, setStage] = useState<Stage>('open');
  async function settle(): Promise<void> {
    setStage('paying');
    try {
      await withLoading(ask());
    } catch (error) {
      setStage('unanswered');
      MyApp.showFailure(error);
    }
  }
  return { stage, setStage, settle };
}
