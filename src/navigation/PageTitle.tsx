import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { globals } from '@/core/globals';
import { focusHeading } from './focus';
import { useOnTop } from './hooks';

interface PageTitleProps {
  /** The whole title, if only its beginning is shown. */
  name?: string;
  className?: string;
  children: ReactNode;
}

/**
 * The one `h1` of a page, usually in its bar. Also names the page for screen readers, and the window while the page is
 * in use. On a page without a visible title it has the class `visually-hidden`.
 */
export function PageTitle({ name, className, children }: PageTitleProps) {
  const heading = useRef<HTMLHeadingElement>(null);
  const onTop = useOnTop();
  const own = useRef('');
  useLayoutEffect(() => focusHeading(heading.current!), []);
  // The menu has no title of its own. So a page that closes gives the window the name from before.
  useEffect(() => {
    const before = document.title;
    return () => {
      if (document.title === own.current) document.title = before;
    };
  }, []);
  useEffect(() => {
    if (!onTop) return;
    const title = name ?? heading.current!.textContent;
    // Home is called like the app, whose name needn't stand there twice.
    own.current = title === globals.app_name ? title : `${title} – ${globals.app_name}`;
    document.title = own.current;
  });
  return (
    <h1 ref={heading} tabIndex={-1} aria-label={name} className={className}>
      {children}
    </h1>
  );
}
