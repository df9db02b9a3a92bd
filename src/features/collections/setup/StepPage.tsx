import { ArrowLeft, ArrowRight } from 'lucide-react';
import { type ReactNode, useId } from 'react';
import { Fields, Form } from '@/components/Form';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { useStepStart } from '@/components/useStepStart';
import { label } from '@/core/LanguageLabels';
import { heavyHaptic } from '@/platform/device';
import styles from './setup.module.css';

interface StepPageProps {
  /** Nothing for the first step. */
  onPrevious?: () => void;
  nextText?: string;
  /** Called once every field is right. */
  onNext: () => void;
  children: ReactNode;
}

/** One step of the setup, with the ways to those around it. */
export function StepPage({ onPrevious, nextText, onNext, children }: StepPageProps) {
  const id = useId();
  const start = useStepStart();
  return (
    <Screen
      title={label('app_str_payment_collection_details', 'Payment Collection Details')}
      footer={
        <div className={styles.ways}>
          {onPrevious && (
            <PillButton Icon={ArrowLeft} onClick={onPrevious}>
              {label('app_str_marketplace_prev', 'Previous')}
            </PillButton>
          )}
          <PillButton isFilled type="submit" form={id} className={styles.next}>
            {nextText ?? label('app_str_marketplace_next', 'Next')}
            <ArrowRight size={20} aria-hidden="true" />
          </PillButton>
        </div>
      }
    >
      <Form id={id} onSubmit={onNext} onWrong={heavyHaptic}>
        <div ref={start} tabIndex={-1} className={styles.start}>
          <Fields>{children}</Fields>
        </div>
      </Form>
    </Screen>
  );
}
