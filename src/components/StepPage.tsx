import { ArrowLeft, ArrowRight } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { label } from '@/core/LanguageLabels';
import { heavyHaptic } from '@/platform/device';
import { Fields, Form } from './Form';
import { PillButton } from './PillButton';
import { Screen } from './Screen';
import styles from './StepPage.module.css';
import { useStepStart } from './useStepStart';

interface StepPageProps {
  title: string;
  /** The button that leads back to the previous step, if there is one. */
  previous?: { text: string; run: () => void };
  nextText?: string;
  /** Shows arrows on both buttons. */
  hasArrows?: boolean;
  /** Called once every field is right. */
  onNext: () => void;
  children: ReactNode;
}

/** One step of a form that goes over several pages. */
export function StepPage({ title, previous, nextText, hasArrows, onNext, children }: StepPageProps) {
  const id = useId();
  return (
    <Screen
      title={title}
      footer={
        <div className={styles.ways}>
          {previous && (
            <PillButton Icon={hasArrows ? ArrowLeft : undefined} onClick={previous.run}>
              {previous.text}
            </PillButton>
          )}
          <PillButton isFilled type="submit" form={id} className={styles.next}>
            {nextText ?? label('app_str_marketplace_next', 'Next')}
            {hasArrows && <ArrowRight size={20} aria-hidden="true" />}
          </PillButton>
        </div>
      }
    >
      <StepForm id={id} onNext={onNext}>
        {children}
      </StepForm>
    </Screen>
  );
}

/** The fields of a step, for a page with buttons of its own. */
export function StepForm({ id, onNext, children }: Pick<StepPageProps, 'onNext' | 'children'> & { id: string }) {
  return (
    <Form id={id} onSubmit={onNext} onWrong={heavyHaptic}>
      <div ref={useStepStart()} tabIndex={-1} className={styles.start}>
        <Fields className={styles.fields}>{children}</Fields>
      </div>
    </Form>
  );
}
