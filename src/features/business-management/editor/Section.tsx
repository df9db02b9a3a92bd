import type { ReactNode, Ref } from 'react';
import { InfoButton } from '@/components/dialogs/InfoButton';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import styles from './Section.module.css';

interface SectionProps {
  title: string;
  /** Explains what belongs here, behind an info button. */
  info?: string;
  /** Stands at the right end of the heading. */
  button?: { text: string; run: () => unknown };
  /** Whether something here still has to be saved by Save. The heading then says so. */
  isUnsaved?: boolean;
  ref?: Ref<HTMLElement>;
  children?: ReactNode;
}

/** A section of the editor, with its heading. */
export function Section({ title, info, button, isUnsaved, ref, children }: SectionProps) {
  return (
    <section ref={ref} className={styles.section}>
      <header>
        <h2 tabIndex={-1}>{title}</h2>
        {info && <InfoButton text={info} />}
        {isUnsaved && <span className={styles.unsaved}>{label('app_str_not_saved_yet', 'Not saved yet')}</span>}
        {button && (
          <TextButton className={styles.button} onClick={() => button.run()}>
            {button.text}
          </TextButton>
        )}
      </header>
      {children}
    </section>
  );
}
