import { Component, type ReactNode, useContext } from 'react';
import { isOffline, RequestFailed } from '@/api/transport';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { withLoading } from '@/core/MyApp';
import { pauses } from '@/core/pauses';
import { withTimeout } from '@/platform/withTimeout';
import { PlaceContext } from './hooks';
import { NotFetched } from './lazyScreen';
import styles from './StackView.module.css';

interface State {
  error: unknown;
}

/** Shows a message with "Retry" in place of a screen that can't be loaded or drawn. The rest of the app goes on. */
export class ScreenBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { error: null };

  static getDerivedStateFromError(error: unknown): State {
    return { error };
  }

  retry = async (): Promise<void> => {
    const { error } = this.state;
    // A new version of the app removes the old screens' files. Only a reload finds the new ones.
    if (!(error instanceof NotFetched)) return this.setState({ error: null });
    const isFileGone = await withLoading(needsReload(error), { backCancels: true }).catch(() => null);
    if (isFileGone) location.reload();
    else if (isFileGone === false) this.setState({ error: null });
  };

  override render(): ReactNode {
    return this.state.error === null ? this.props.children : <Failed error={this.state.error} retry={this.retry} />;
  }
}

/**
 * Whether only a reload can bring a screen: the server answers, but the file is gone, or the browser still waits for it
 * and won't ask again. In all other cases a reload would needlessly lose what the member has typed.
 */
async function needsReload({ fetchAgain }: NotFetched): Promise<boolean> {
  const fetched = fetchAgain().then(
    () => true,
    () => false,
  );
  const isThere = await withTimeout(pauses.answer, fetched);
  return !isThere && doesServerAnswer();
}

/** Whether the server answers. If not, a reload would show the browser's error page in place of the app. */
async function doesServerAnswer(): Promise<boolean> {
  const signal = AbortSignal.timeout(pauses.answer);
  const answer = await fetch(location.href, { method: 'HEAD', cache: 'no-store', signal }).catch(() => null);
  return answer?.ok ?? false;
}

function Failed({ error, retry }: { error: unknown; retry: () => void }) {
  const { stack } = useContext(PlaceContext);
  const isOutOfReach = error instanceof NotFetched && (!navigator.onLine || isOffline(error.cause));
  return (
    <div className={styles.failed} role="alert">
      <p>{failureText(isOutOfReach ? new RequestFailed('network') : error)}</p>
      <button type="button" onClick={retry}>
        {label('app_str_retry', 'Retry')}
      </button>
      {stack.present.length > 1 && (
        <button type="button" onClick={() => stack.back()}>
          {label('app_str_back', 'Back')}
        </button>
      )}
    </div>
  );
}
