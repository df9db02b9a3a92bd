import { isOffline } from '@/api/transport';
import { label } from '@/core/LanguageLabels';
import styles from './OutOfDate.module.css';
import { useBackOnline } from './useBackOnline';
import type { Loaded } from './useLoad';

interface OutOfDateProps {
  page: Pick<Loaded<unknown>, 'failure' | 'reload'>;
  /** Shown in place of "This may be out of date." */
  text?: string;
}

/** A line above a stored copy, with a Retry. It shows only if the reply didn't come. */
export function OutOfDate({ page: { failure, reload }, text }: OutOfDateProps) {
  useBackOnline(isOffline(failure), reload);
  if (failure === null) return null;
  return (
    <p className={styles.old}>
      {text ?? label('app_str_may_be_out_of_date', 'This may be out of date.')}
      <button type="button" onClick={reload}>
        {label('app_str_retry', 'Retry')}
      </button>
    </p>
  );
}
