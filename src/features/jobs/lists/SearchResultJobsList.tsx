import { SearchHeader } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { useSearchText } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { JobRows, useJobs } from './JobRows';

/** Finds jobs by their titles, among those of a group or of the whole app. */
export function SearchResultJobsList({ siteId }: { siteId: string }) {
  const { text, setText, question } = useSearchText();
  return (
    <>
      <SearchHeader hint={label('app_str_search_here', 'Search here')} value={text} onChange={setText} />
      <Screen>{question !== '' && <Found siteId={siteId} title={question} />}</Screen>
    </>
  );
}

const Found = ({ siteId, title }: { siteId: string; title: string }) => (
  <JobRows jobs={useJobs(siteId, title)} siteId={siteId} />
);
