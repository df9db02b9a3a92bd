import type { ReactNode } from 'react';
import { StepPage } from '@/components/StepPage';
import { label } from '@/core/LanguageLabels';

interface SetupStepProps {
  /** Left out in the first step. */
  onPrevious?: () => void;
  nextText?: string;
  onNext: () => void;
  children: ReactNode;
}

export const SetupStep = ({ onPrevious, ...step }: SetupStepProps) => (
  <StepPage
    hasArrows
    title={label('app_str_payment_collection_details', 'Payment Collection Details')}
    previous={onPrevious && { text: label('app_str_marketplace_prev', 'Previous'), run: onPrevious }}
    {...step}
  />
);
