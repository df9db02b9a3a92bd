import { type ReactNode, useEffect, useRef, useState } from 'react';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import styles from './QuestionPager.module.css';

/** One question at a time: a finger draws them past, and buttons do the same. */
export function QuestionPager({ pages }: { pages: readonly ReactNode[] }) {
  const scroller = useRef<HTMLDivElement>(null);
  const [current, setCurrent] = useState(0);
  const isStepping = useRef(false);

  function follow(): void {
    const { scrollLeft, clientWidth } = scroller.current!;
    setCurrent(Math.round(scrollLeft / clientWidth));
  }
  const step = (by: 1 | -1) => () => {
    isStepping.current = true;
    scroller.current!.scrollTo({ left: (current + by) * scroller.current!.clientWidth, behavior: 'smooth' });
  };
  useEffect(() => {
    // After a step by keyboard, the focus goes to the question that the step led to.
    if (isStepping.current) (scroller.current!.children[current] as HTMLElement).focus({ preventScroll: true });
    isStepping.current = false;
  }, [current]);

  return (
    <>
      <div ref={scroller} className={styles.pages} onScroll={follow}>
        {pages.map((page, index) => (
          <section
            // biome-ignore lint/suspicious/noArrayIndexKey: the questions stay in their places
            key={index}
            aria-label={`${label('app_str_question', 'Question')} ${index + 1}/${pages.length}`}
            tabIndex={-1}
            inert={index !== current}
          >
            {page}
          </section>
        ))}
      </div>
      <footer data-floor className={styles.steps}>
        <PillButton disabled={current === 0} onClick={step(-1)}>
          {label('app_str_previous', 'Previous')}
        </PillButton>
        <PillButton disabled={current === pages.length - 1} onClick={step(1)}>
          {label('app_str_marketplace_next', 'Next')}
        </PillButton>
      </footer>
    </>
  );
}
