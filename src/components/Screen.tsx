import { ChevronLeft } from 'lucide-react';
import type { ReactNode, Ref } from 'react';
import { label } from '../core/LanguageLabels';
import { useStack } from '../navigation/hooks';
import styles from './Screen.module.css';

interface ScreenProps {
  /** The title in the bar; without one there is no bar. */
  title?: string;
  /** Buttons at the right of the bar. */
  actions?: ReactNode;
  /** Stays below the content: a button bar or an input. */
  footer?: ReactNode;
  /** The first page of a tab or of the app has nothing to go back to. */
  noBack?: boolean;
  /** The part that scrolls. */
  contentRef?: Ref<HTMLElement>;
  children: ReactNode;
}

/** The frame of a page: a bar with the way back, and the content that scrolls under it. */
export function Screen({ title, actions, footer, noBack, contentRef, children }: ScreenProps) {
  return (
    <>
      {title !== undefined && (
        <header className={styles.bar}>
          <div className={styles.start}>{!noBack && <BackButton />}</div>
          <h1 className={styles.title}>{title}</h1>
          <div className={styles.end}>{actions}</div>
        </header>
      )}
      <main ref={contentRef} className={styles.content}>
        {children}
      </main>
      {footer && <footer className={styles.footer}>{footer}</footer>}
    </>
  );
}

/** Takes the same way as the phone's back button. */
export function BackButton() {
  const stack = useStack();
  return (
    <button
      type="button"
      className={styles.back}
      aria-label={label('app_str_back', 'Back')}
      onClick={() => stack.back()}
    >
      <ChevronLeft size={26} />
    </button>
  );
}
