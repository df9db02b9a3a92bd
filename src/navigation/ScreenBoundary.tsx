import { Component, type ReactNode, useContext } from 'react';
import { label } from '@/core/LanguageLabels';
import { PlaceContext } from './hooks';
import styles from './StackView.module.css';

/** Keeps a screen that can't be fetched or drawn from taking the app with it, and offers a way on. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError(): { failed: boolean } {
    return { failed: true };
  }

  override render(): ReactNode {
    return this.state.failed ? <Failed retry={() => this.setState({ failed: false })} /> : this.props.children;
  }
}

function Failed({ retry }: { retry: () => void }) {
  const { stack } = useContext(PlaceContext);
  return (
    <div className={styles.failed} role="alert">
      <p>{label('app_str_something_went_wrong', 'Something went wrong. Please try again.')}</p>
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
