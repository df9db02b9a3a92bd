import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { SidewaysRow } from '@/components/SidewaysRow';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import styles from './Contents.module.css';

const sectionOf = (heading: Element): Element => heading.closest('section')!;

/** A bar with all headings of the form. A tap scrolls to one of them, and the one in view is marked. */
export function Contents() {
  const bar = useRef<HTMLElement>(null);
  const [headings, setHeadings] = useState<readonly HTMLElement[]>([]);
  const [inView, setInView] = useState(0);
  const chosen = useRef(0);
  useLayoutEffect(() => setHeadings([...bar.current!.parentElement!.querySelectorAll('h2')]), []);

  function follow(): void {
    const { scrollTop, clientHeight, scrollHeight } = bar.current!.closest('main')!;
    const top = bar.current!.getBoundingClientRect().bottom;
    const first = headings.findLastIndex((heading) => sectionOf(heading).getBoundingClientRect().top < top + 16);
    // The last headings never get as far up as the bar. At the end of the page, the one that was tapped counts.
    const isAtEnd = scrollTop + clientHeight > scrollHeight - 2;
    setInView(Math.max(0, first, isAtEnd ? chosen.current : 0));
  }
  useEffect(() => {
    const scroller = bar.current!.closest('main')!;
    scroller.addEventListener('scroll', follow, { passive: true });
    return () => scroller.removeEventListener('scroll', follow);
  });

  useEffect(() => {
    const button = bar.current!.querySelectorAll('button')[inView];
    const row = button?.parentElement;
    row?.scrollTo({ left: button!.offsetLeft - (row.clientWidth - button!.offsetWidth) / 2, behavior: 'smooth' });
  }, [inView]);

  function goTo(index: number): void {
    chosen.current = index;
    sectionOf(headings[index]!).scrollIntoView({ behavior: 'smooth' });
    headings[index]!.focus({ preventScroll: true });
    follow();
  }
  return (
    <nav ref={bar} className={styles.bar} aria-label={label('app_str_sections', 'Sections')}>
      <SidewaysRow className={styles.row}>
        {headings.map((heading, index) => (
          <TextButton
            key={heading.textContent}
            aria-current={index === inView ? 'location' : undefined}
            onClick={() => goTo(index)}
          >
            {heading.textContent}
          </TextButton>
        ))}
      </SidewaysRow>
    </nav>
  );
}
