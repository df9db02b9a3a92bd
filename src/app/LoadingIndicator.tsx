import { useLayoutEffect } from 'react';
import { Spinner } from '@/components/Spinner';
import { label } from '@/core/LanguageLabels';
import { rootStack } from '@/navigation/PageStack';
import { focusTop } from '@/navigation/StackView';
import styles from './LoadingIndicator.module.css';

/** Covers the screen while a request runs. Nothing closes it but the request's end. */
export function LoadingIndicator() {
  // What lies below can't be reached meanwhile, which takes the focus from it.
  useLayoutEffect(() => {
    const before = document.activeElement;
    const { top } = rootStack;
    return () => {
      requestAnimationFrame(() => {
        if (document.activeElement !== document.body) return;
        // What the request has opened couldn't take it.
        if (rootStack.top !== top) focusTop();
        else if (before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
      });
    };
  }, []);

  return (
    <div className={styles.overlay} role="status" aria-label={label('app_str_loading', 'Loading')}>
      <div className={styles.box}>
        <Spinner size={44} />
      </div>
    </div>
  );
}
