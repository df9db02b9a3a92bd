import { useLayoutEffect, useRef, useState } from 'react';
import { SidewaysRow } from '@/components/SidewaysRow';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import styles from './Contents.module.css';

/** The way to each heading of the long form that it stands in. */
export function Contents() {
  const bar = useRef<HTMLElement>(null);
  const [headings, setHeadings] = useState<readonly HTMLElement[]>([]);
  useLayoutEffect(() => setHeadings([...bar.current!.parentElement!.querySelectorAll('h2')]), []);

  function goTo(heading: HTMLElement): void {
    heading.closest('section')!.scrollIntoView({ behavior: 'smooth' });
    heading.focus({ preventScroll: true });
  }
  return (
    <nav ref={bar} className={styles.bar} aria-label={label('app_str_sections', 'Sections')}>
      <SidewaysRow>
        {headings.map((heading) => (
          <TextButton key={heading.textContent} onClick={() => goTo(heading)}>
            {heading.textContent}
          </TextButton>
        ))}
      </SidewaysRow>
    </nav>
  );
}
