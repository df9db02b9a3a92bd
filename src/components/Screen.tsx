import { ChevronLeft } from 'lucide-react';
import type { ReactNode, Ref } from 'react';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { PageTitle } from '@/navigation/PageTitle';
import { isIOS } from '@/platform/device';
import { AppBar } from './AppBar';
import { IconButton } from './IconButton';
import styles from './Screen.module.css';

interface ScreenProps {
  /** The title in the bar; without one there is no bar. */
  title?: string;
  /** The page's name for screen readers, where the title is missing, empty or shortened. */
  name?: string;
  /** Buttons at the right of the bar. */
  actions?: ReactNode;
  /** Stays below the content: a button bar or an input. */
  footer?: ReactNode;
  /** Leaves out the back button, for the first page of the app or of a tab. */
  noBack?: boolean;
  /** The content fills the page instead of scrolling, as `Tabs` do. */
  fills?: boolean;
  /** The element that scrolls. */
  contentRef?: Ref<HTMLElement>;
  children: ReactNode;
}

/** The frame of a page: a bar with the way back, and the content that scrolls under it. */
export function Screen({ title, name, actions, footer, noBack, fills, contentRef, children }: ScreenProps) {
  return (
    <>
      {title !== undefined && (
        <AppBar title={title} name={name} start={!noBack && <BackButton hasText />} end={actions} />
      )}
      {title === undefined && name && <PageTitle className="visually-hidden">{name}</PageTitle>}
      <main ref={contentRef} className={fills ? styles.filled : styles.content}>
        {children}
      </main>
      {footer && (
        <footer data-floor className={styles.footer}>
          {footer}
        </footer>
      )}
    </>
  );
}

interface BackButtonProps {
  /** On an iPhone, shows "Back" beside the arrow if there is room. */
  hasText?: boolean;
}

/** The arrow at the left of the bar. It does the same as the phone's back button. */
export function BackButton({ hasText }: BackButtonProps) {
  const stack = useStack();
  const text = label('app_str_back', 'Back');
  return (
    <IconButton name={text} className={hasText ? styles.back : ''} onClick={() => stack.back()}>
      <ChevronLeft size={26} />
      {hasText && isIOS && <span>{text}</span>}
    </IconButton>
  );
}
