import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { globals } from '@/core/globals';
import { focusHeading } from './focus';
import { useOnTop } from './hooks';

interface PageTitleProps {
  /** The whole title, where only its beginning is shown. */
  name?: string;
  className?: string;
  children: ReactNode;
}

/**
 * The one `h1` of a page, which also names the page for screen readers, and the window while the page is in use. Bars
 * have it; a page without one that can be seen gives it the class `visually-hidden`.
 */
export function PageTitle({ name, className, children }: PageTitleProps) {
  const heading = useRef<HTMLHeadingElement>(null);
  const onTop = useOnTop();
  const own = useRef('');
  useLayoutEffect(() => focusHeading(heading.current!), []);
  // Back at the menu, which has no title, the window is called as before it led here.
  useEffect(() => {
    const before = document.title;
    return () => {
      if (document.title === own.current) document.title = before;
    };
  }, []);
  useEffect(() => {
    if (!onTop) return;
    const title = name ?? heading.current!.textContent;
    // Home has the app's own.
    own.current = title === globals.app_name ? title : `${title} – ${globals.app_name}`;
    document.title = own.current;
  });
  return (
    <h1 ref={heading} tabIndex={-1} aria-label={name} className={className}>
      {children}
    </h1>
  );
}
