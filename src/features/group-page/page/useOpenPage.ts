import type { ReactNode } from 'react';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';

/** Opens a page above the group's. `callback` runs when it closes. */
export function useOpenPage() {
  const stack = useStack();
  return (page: ReactNode, callback?: () => void): void => {
    void lightHaptic();
    RouteGenerator.newPageWithouName(stack, page, { callback });
  };
}
