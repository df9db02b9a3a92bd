import {
  cloneElement,
  isValidElement,
  memo,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { labelSet } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { ignoreSecondTaps } from './doubleTaps';
import { focusIn, keepFocus, passOnFocus } from './focus';
import { InUseContext, PlaceContext, StackContext, useEscape } from './hooks';
import type { Entry, PageStack } from './PageStack';
import { ScreenBoundary } from './ScreenBoundary';
import styles from './StackView.module.css';

/** Draws a stack. Covered entries stay mounted but can't be reached; covered pages aren't painted either. */
export function StackView({ stack }: { stack: PageStack }) {
  const entries = useObservable(stack.entries);
  const { id, onTop } = useContext(PlaceContext);
  const frame = useRef<HTMLDivElement>(null);
  const isOutermost = id === 0;
  useEffect(() => (isOutermost ? ignoreSecondTaps(frame.current!) : undefined), [isOutermost]);
  useEffect(() => (isOutermost ? passOnFocus(frame.current!) : undefined), [isOutermost]);
  // The entries of the first drawing. No tap has opened them, so there is no second tap to keep away.
  const [atStart] = useState(() => new Set(entries.map((entry) => entry.id)));
  const top = entries.findLast(({ leaving }) => !leaving);
  const lastPage = entries.findLastIndex(({ kind, leaving }) => kind === 'page' && !leaving);
  return (
    <StackContext value={stack}>
      <div ref={frame} className={styles.stack}>
        {entries.map((entry, index) => (
          <EntryView
            key={entry.id}
            entry={entry}
            stack={stack}
            onTop={onTop && entry === top}
            covered={entry !== top}
            hidden={index < lastPage}
            first={index === 0}
            atStart={atStart.has(entry.id)}
          />
        ))}
      </div>
    </StackContext>
  );
}

interface EntryProps {
  entry: Entry;
  stack: PageStack;
  onTop: boolean;
  covered: boolean;
  hidden: boolean;
  first: boolean;
  atStart: boolean;
}

const EntryView = memo(function EntryView(props: EntryProps) {
  const { entry, stack, onTop, covered, hidden, first, atStart } = props;
  const { id, kind, element, dismissible, leaving } = entry;
  const labels = useObservable(labelSet);
  // React draws a page anew only if its element is another one. What the member does on the page goes on.
  // biome-ignore lint/correctness/useExhaustiveDependencies: new texts need new elements
  const drawn = useMemo(() => (isValidElement(element) ? cloneElement(element) : element), [element, labels]);
  const frame = useRef<HTMLDivElement>(null);
  const place = useMemo(() => ({ stack, id, onTop }), [stack, id, onTop]);
  const latest = useRef(onTop);
  latest.current = onTop;
  const isInUse = useCallback(() => latest.current, []);

  // Moves the focus into an entry that opens, and back to where it was in one that is no longer covered.
  useEffect(() => {
    if (!covered) focusIn(frame.current!);
  }, [covered]);

  const isOpened = useRef(!atStart);
  if (covered) isOpened.current = true;
  const names = [
    styles.entry,
    styles[kind],
    leaving && styles.leaving,
    hidden && styles.hidden,
    first && styles.first,
    isOpened.current && styles.opened,
  ];
  // As a back press does: a form with unsaved changes asks first.
  const leave = () => stack.back();
  useEscape(onTop && kind !== 'page', leave);
  return (
    <div
      ref={frame}
      className={names.filter(Boolean).join(' ')}
      inert={covered}
      aria-hidden={leaving || undefined}
      tabIndex={-1}
      onFocus={({ target, currentTarget }) => keepFocus(currentTarget, target)}
    >
      {/* A tap outside closes only what is `dismissible`. A back press may close more. */}
      {kind !== 'page' && (
        <div className={styles.backdrop} onClick={dismissible ? leave : undefined} aria-hidden="true" />
      )}
      <PlaceContext value={place}>
        <InUseContext value={isInUse}>
          <ScreenBoundary>{drawn}</ScreenBoundary>
        </InUseContext>
      </PlaceContext>
    </div>
  );
});
