import { type ComponentProps, useEffect, useImperativeHandle, useRef } from 'react';
import styles from './Panel.module.css';

interface PanelProps extends ComponentProps<'div'> {
  /** `alertdialog` for a question that needs an answer before anything else goes on. */
  role: 'dialog' | 'alertdialog';
}

/** The box of every dialog and sheet. The focus starts inside, so that screen readers tell what has opened. */
export function Panel({ ref, role, className = '', ...props }: PanelProps) {
  const panel = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => panel.current!);
  useEffect(() => {
    // Later than the page stack and the fields, which may move the focus themselves.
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
