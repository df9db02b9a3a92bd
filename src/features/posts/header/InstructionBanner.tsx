import { useState } from 'react';
import { Bar, CustomShimmer } from '@/components/placeholders/CustomShimmer';
import { useObservable } from '@/core/observable';
import { instructionDataNotifier } from '@/features/dashboard/shared';
import { InstructionBannerTop, navigateToInstructionScreen } from '@/features/links/shared';
import { useStack } from '@/navigation/hooks';

/** A hint from the club's office, until the member closes it. */
export function InstructionBanner() {
  const stack = useStack();
  const instruction = useObservable(instructionDataNotifier);
  const [isClosed, setClosed] = useState(false);
  if (isClosed || instruction === null) return null;
  if (!instruction) {
    return (
      <CustomShimmer>
        <Bar height={100} radius={8} />
      </CustomShimmer>
    );
  }
  return (
    <InstructionBannerTop
      instruction={instruction}
      onOpen={() => void navigateToInstructionScreen(stack, instruction)}
      onClose={() => setClosed(true)}
    />
  );
}
