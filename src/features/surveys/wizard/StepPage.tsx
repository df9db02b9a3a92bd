import { type ReactNode, useId } from 'react';
import { Fields, Form } from '@/components/Form';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { useStepStart } from '@/components/useStepStart';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import { heavyHaptic } from '@/platform/device';
import styles from './wizard.module.css';

interface StepPageProps {
  title: string;
  /** Whether a button beside "Next" leads a step back, as the arrow in the bar does. */
  hasPrevious?: boolean;
  /** Called once every field is right. */
  onNext: () => void;
  children: ReactNode;
}

/** A step of the wizard that is filled in. */
export function StepPage({ title, hasPrevious, onNext, children }: StepPageProps) {
  const stack = useStack();
  const id = useId();
  return (
    <Screen
      title={title}
      footer={
        <div className={styles.ways}>
          {hasPrevious && <PillButton onClick={() => stack.back()}>{label('app_str_previous', 'Previous')}</PillButton>}
          <SocialButton type="submit" form={id} topMargin={0} text={label('app_str_marketplace_next', 'Next')} />
        </div>
      }
    >
      <StepForm id={id} onNext={onNext}>
        {children}
      </StepForm>
    </Screen>
  );
}

export function StepForm({ id, onNext, children }: Pick<StepPageProps, 'onNext' | 'children'> & { id: string }) {
  return (
    <Form id={id} onSubmit={onNext} onWrong={heavyHaptic}>
      <div ref={useStepStart()} tabIndex={-1} className={styles.start}>
        <Fields className={styles.fields}>{children}</Fields>
      </div>
    </Form>
  );
}
