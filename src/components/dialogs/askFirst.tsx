import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import { CommonDialog } from './commonDialogs';

interface Question {
  /** Shown on an iPhone only. */
  title?: string;
  /** Whether a yes deletes something for good. */
  deletes?: boolean;
}

/** Asks a question, and calls `run` after a yes. */
export function askFirst(message: string, yes: string, run: () => unknown, question: Question = {}): void {
  const agree = () => {
    close();
    void run();
  };
  const close = showDialog(<CommonDialog {...question} message={message} positiveText={yes} onPositive={agree} />);
}

export const askToDelete = (message: string, run: () => unknown, yes = label('app_str_delete', 'Delete')): void =>
  askFirst(message, yes, run, { deletes: true });
