/*
 * Shows one paged list of surveys and a button to filter it. The site, the user and the chosen
 * order are handed to the paged list, and the same three go to the back end with each page number.
 * A raise of surveysRefresh calls the list's reload, so changes made on other pages show up here.
 */
import { ListFilter } from 'lucide-react';
import { useCallback, useState } from 'react';
import { ask } from '@/api/ask';
import { type SurveyData, surveyList } from '@/api/surveys';
import { FloatingTabButton } from '@/components/FloatingButton';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useRefreshed } from '@/core/Refresh';
import { surveysRefresh } from '../surveysRefresh';
import { type SurveyOrder, showSurveyFilter } from './SurveyFilter';
import { LoadSurveys, SurveyItem } from './SurveyItem';

interface AllGroupSurveyPageProps {
  siteId: string;
  /** Whose surveys are listed; empty for those of the whole group. */
  userId: string;
}

export function AllGroupSurveyPage({ siteId: site_id, userId: user_id }: AllGroupSurveyPageProps) {
  // Belongs to this one list: where two are on view in tabs, each is filtered apart from the
  // other.
  const [sortBy, setSortBy] = useState<SurveyOrder>('latest');
  const list = usePagedList({ site_id, user_id, sortBy }, async (page) => {
    const { data, loadMore } = await ask(surveyList, { user_id, site_id, page, sortBy });
    return { items: data, more: hasMore(loadMore) };
  });
  useRefreshed(list.reload, surveysRefresh);

  // Needs no dependencies, as React keeps setSortBy the same for the life of the component. A
  // deletion sets the order back to the latest.
  const draw = useCallback(
    (survey: SurveyData) => <SurveyItem survey={survey} onDeleted={() => setSortBy('latest')} />,
    [],
  );
  const hint = user_id
    ? label('app_str_my_surveys_hint', 'Surveys that you create appear here')
    : label('app_str_group_surveys_hint', 'What the group asks its members appears here');
  return (
    <>
      <PaginationListing list={list} placeholder={<LoadSurveys />} empty={<NoDataFound hint={hint} />}>
        {draw}
      </PaginationListing>
      <FloatingTabButton
        Icon={ListFilter}
        isOn={sortBy !== 'latest'}
        text={label('app_str_filter', 'Filter')}
        onClick={() => showSurveyFilter(setSortBy)}
      />
    </>
  );
}
