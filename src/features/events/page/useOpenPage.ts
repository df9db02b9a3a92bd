import type { ReactNode } from 'react';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';

/** Opens a page above the event's. `callback` gets what it closes with. */
export function useOpenPage() {
  const stack = useStack();
  return <Result>(page: ReactNode, callback?: (result?: Result) => void): void => {
    void lightHaptic();
    RouteGenerator.newPageWithouName(stack, page, { callback });
  };
}
