/*
 * Shows the templates of a source in a scrolling section over the editor. A choice first scrolls
 * the section back to its top, which lowers the sheet, and then goes on to the caller.
 */
import { useRef } from 'react';
import type { BusinessData } from '@/api/documents';
import { usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { TemplateGrid } from './TemplateGrid';
import styles from './TemplateSheet.module.css';
import { loadTemplates, type TemplateSource } from './templates';

interface TemplateSheetProps {
  source: TemplateSource;
  isHidden: boolean;
  onChoose: (template: BusinessData) => void;
}

/** The templates, on a sheet that is pulled up over the page. Once one is chosen, the sheet goes down again. */
export function TemplateSheet({ source, isHidden, onChoose }: TemplateSheetProps) {
  const scroller = useRef<HTMLElement>(null);
  const list = usePagedList({ ...source }, (page) => loadTemplates(source, page));
  function choose(template: BusinessData): void {
    // The section is rendered even while hidden, and a choice can only come from inside it, so the
    // reference is set by now.
    scroller.current!.scrollTo({ top: 0 });
    onChoose(template);
  }
  return (
    <section
      ref={scroller}
      className={styles.scroller}
      hidden={isHidden}
      aria-label={label('app_str_templates', 'Templates')}
    >
      <div className={styles.sheet}>
        <TemplateGrid list={list} onChoose={choose} />
      </div>
    </section>
  );
}
