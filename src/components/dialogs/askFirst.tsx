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

/** Asks before the member replaces what another device has saved meanwhile, and calls `run` after a yes. */
export const askToReplace = (saved: string, run: () => unknown): void =>
  askFirst(
    label('app_str_replace_other_change', 'Another device has changed this meanwhile: {saved}. Replace that?').replace(
      '{saved}',
      () => saved,
    ),
    label('app_str_replace', 'Replace'),
    run,
  );

export const askToDelete = (message: string, run: () => unknown, yes = label('app_str_delete', 'Delete')): void =>
  askFirst(message, yes, run, { deletes: true });
