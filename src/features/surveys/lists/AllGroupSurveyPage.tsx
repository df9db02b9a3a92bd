import { ListFilter } from 'lucide-react';
import { useCallback, useRef, useState } from 'react';
import { ask } from '@/api/ask';
import { type SurveyRow, surveyList } from '@/api/surveys';
import { FloatingButton } from '@/components/FloatingButton';
import { PaginationListing } from '@/components/PaginationListing';
import { scrollerOf } from '@/components/scrollerOf';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useRefreshed } from '@/core/Refresh';
import { surveysRefresh } from '../shared';
import styles from './AllGroupSurveyPage.module.css';
import { type SurveyOrder, showSurveyFilter } from './SurveyFilter';
import { SurveyItem } from './SurveyItem';

interface AllGroupSurveyPageProps {
  siteId: string;
  /** Whose surveys are listed; empty for those of the whole group. */
  userId: string;
}

export function AllGroupSurveyPage({ siteId: site_id, userId: user_id }: AllGroupSurveyPageProps) {
  const [sortBy, setSortBy] = useState<SurveyOrder>('latest');
  const list = usePagedList({ site_id, user_id, sortBy }, async (page) => {
    const { data, loadMore } = await ask(surveyList, { user_id, site_id, page, sortBy });
    return { items: data, more: hasMore(loadMore) };
  });
  useRefreshed(list.reload, surveysRefresh);

  const draw = useCallback(
    (survey: SurveyRow) => <SurveyItem survey={survey} onDeleted={() => setSortBy('latest')} />,
    [],
  );
  const scroller = useRef<HTMLElement>(null);
  const findScroller = (element: HTMLElement | null) => {
    scroller.current = element && scrollerOf(element);
  };
  return (
    <>
      <PaginationListing list={list}>{draw}</PaginationListing>
      <div ref={findScroller} className={styles.filter}>
        <FloatingButton
          scroller={scroller}
          Icon={ListFilter}
          text={label('app_str_filter', 'Filter')}
          onClick={() => showSurveyFilter(setSortBy)}
        />
      </div>
    </>
  );
}
