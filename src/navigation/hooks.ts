import { createContext, type ReactNode, useContext, useEffect, useEffectEvent } from 'react';
import { overlays } from '@/core/MyApp';
import { lightHaptic } from '@/platform/device';
import { type BackGuard, type OpenOptions, type PageStack, rootStack } from './PageStack';

export interface Place {
  stack: PageStack;
  /** The entry that the component stands in. */
  id: number;
  /** Whether nothing lies above that entry, here and in every stack around this one. */
  onTop: boolean;
}

export const PlaceContext = createContext<Place>({ stack: rootStack, id: 0, onTop: true });

/**
 * The stack alone. `PlaceContext` also changes when something opens above, which would redraw all rows that open pages.
 */
export const StackContext = createContext(rootStack);

/** The stack that the screen stands in: pages opened on it lie above the screen. */
export function useStack(): PageStack {
  return useContext(StackContext);
}

/** Opens pages above the screen that calls it. `isFelt`: the phone gives a short pulse with each. */
export function useOpenPage({ isFelt = false } = {}) {
  const stack = useStack();
  return <Result = never>(page: ReactNode, options: Pick<OpenOptions<Result>, 'callback'> = {}): void => {
    if (isFelt) void lightHaptic();
    stack.open('page', page, options);
  };
}

/** Closes the page, sheet or dialog that calls it, with a result for whoever opened it: `useClose<'save'>()`. */
export function useClose<Result = never>(): (result?: Result) => void {
  const { stack, id } = useContext(PlaceContext);
  return (result) => stack.close(id, result);
}

/** Closes the page, sheet or dialog that calls it, as a back press does: a form with unsaved changes asks first. */
export function useLeave(): () => void {
  const { stack, id } = useContext(PlaceContext);
  return () => stack.leave(id);
}

/** Puts another page in the place of the one that calls it, also where something lies above that. */
export function useReplace(): (page: ReactNode) => void {
  const { stack, id } = useContext(PlaceContext);
  return (page) => stack.replace(id, page);
}

/** Whether the screen is the one in use; timers, polling and players stop while it isn't. */
export function useOnTop(): boolean {
  return useContext(PlaceContext).onTop;
}

export const InUseContext = createContext<() => boolean>(() => true);

/** As `useOnTop`, but returns a function to call later, and never redraws. */
export const useIsInUse = (): (() => boolean) => useContext(InUseContext);

/** Calls `guard` before a back press closes the screen. If it returns true, the screen stays open. */
export function useBackGuard(guard: BackGuard): void {
  const { stack, id } = useContext(PlaceContext);
  const ask = useEffectEvent(guard);
  useEffect(() => stack.guard(id, () => ask()), [stack, id]);
}

/** Lets a back press close the sheet or dialog that calls it, even if a tap outside doesn't. */
export function useClosedByBack(): void {
  const close = useClose();
  useBackGuard(() => {
    close();
    return true;
  });
}

/** Calls back for the Escape key while `active`, unless a request covers the screen. */
export function useEscape(active: boolean, callback: () => void): void {
  const call = useEffectEvent(callback);
  useEffect(() => {
    if (!active) return;
    const listener = ({ key }: KeyboardEvent) => key === 'Escape' && overlays.value.length === 0 && call();
    document.addEventListener('keydown', listener);
    return () => document.removeEventListener('keydown', listener);
  }, [active]);
}
