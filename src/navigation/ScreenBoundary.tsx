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

/** Keeps a screen that can't be fetched or drawn from taking the app with it, and offers a way on. */
export class ScreenBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = { error: null };

  static getDerivedStateFromError(error: unknown): State {
    return { error };
  }

  retry = async (): Promise<void> => {
    const { error } = this.state;
    // After a new version the old one's files are gone: only the new page knows where its screens are.
    if (!(error instanceof NotFetched)) return this.setState({ error: null });
    const isFileGone = await withLoading(isGone(error), { backCancels: true }).catch(() => null);
    if (isFileGone) location.reload();
    else if (isFileGone === false) this.setState({ error: null });
  };

  override render(): ReactNode {
    return this.state.error === null ? this.props.children : <Failed error={this.state.error} retry={this.retry} />;
  }
}

/**
 * A file that was only out of reach needs no reload, which would lose what the member has typed. One that the browser
 * still waits for comes no other way: it asks for each only once.
 */
async function isGone({ fetchAgain }: NotFetched): Promise<boolean> {
  const fetched = fetchAgain().then(
    () => true,
    () => false,
  );
  const isThere = await withTimeout(pauses.answer, fetched);
  return !isThere && doesServerAnswer();
}

/** Without a connection a reload would put the browser's error page in the app's place. */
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
