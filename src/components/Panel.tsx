import { type ComponentProps, useEffect, useImperativeHandle, useRef } from 'react';
import styles from './Panel.module.css';

interface PanelProps extends ComponentProps<'div'> {
  /** An alert asks for an answer before anything else goes on. */
  role: 'dialog' | 'alertdialog';
}

/** What every dialog and sheet stands on. The focus starts inside, so that screen readers tell what has opened. */
export function Panel({ ref, role, className = '', ...props }: PanelProps) {
  const panel = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => panel.current!);
  useEffect(() => {
    // After the page stack and the fields have had their turn.
    queueMicrotask(() => {
      const { current } = panel;
      if (current && !current.contains(document.activeElement)) current.focus({ preventScroll: true });
    });
  }, []);
  return (
    // biome-ignore lint/a11y/useAriaPropsSupportedByRole: both roles are those of a dialog
    <div
      {...props}
      ref={panel}
      role={role}
      aria-modal="true"
      tabIndex={-1}
      className={`${styles.panel} ${className}`}
    />
  );
}
