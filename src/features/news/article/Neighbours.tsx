import { ChevronFirst, ChevronLast } from 'lucide-react';
import type { ReactNode } from 'react';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { NewsDetailsScreen } from '..';
import styles from './Neighbours.module.css';

export interface NeighboursProps {
  previousId?: string;
  nextId?: string;
  previousHeadline?: string;
  nextHeadline?: string;
}

/** Leads to the articles beside this one in the list that it was opened from. */
export function Neighbours({ previousId = '', nextId = '', previousHeadline, nextHeadline }: NeighboursProps) {
  if (!previousHeadline && !nextHeadline) return null;
  return (
    <nav className={styles.neighbours}>
      {previousHeadline && (
        <Neighbour id={previousId} headline={previousHeadline}>
          <ChevronFirst size={18} aria-hidden="true" />
          {label('app_str_previous_article', 'Previous Article')}
        </Neighbour>
      )}
      {nextHeadline && (
        <Neighbour id={nextId} headline={nextHeadline} className={styles.next}>
          {label('app_str_next_article', 'Next Article')}
          <ChevronLast size={18} aria-hidden="true" />
        </Neighbour>
      )}
    </nav>
  );
}

interface NeighbourProps {
  id: string;
  headline: string;
  className?: string;
  children: ReactNode;
}

function Neighbour({ id, headline, className, children }: NeighbourProps) {
  const openPage = useOpenPage();
  function open(): void {
    void lightHaptic();
    openPage(<NewsDetailsScreen newsId={id} />);
  }
  return (
    <button type="button" className={className} onClick={open}>
      <span className={styles.way}>{children}</span>
      <b>{headline}</b>
    </button>
  );
}
