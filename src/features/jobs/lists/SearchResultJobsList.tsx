import { Search } from 'lucide-react';
import { Notice } from '@/components/Notice';
import { SearchHeader } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { useResultsTold } from '@/components/useResultsTold';
import { useSearchText } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { JobRows, useJobs } from './JobRows';

/** Finds jobs by their titles, among those of a group or of the whole app. */
export function SearchResultJobsList({ siteId }: { siteId: string }) {
  const { text, setText, question } = useSearchText();
  return (
    <>
      <SearchHeader
        title={label('app_str_jobs', 'Jobs')}
        hint={label('app_str_search_here', 'Search here')}
        value={text}
        onChange={setText}
      />
      <Screen>{question === '' ? <NothingYet /> : <Found siteId={siteId} title={question} />}</Screen>
    </>
  );
}

const NothingYet = () => (
  <Notice
    picture={<Search size={48} strokeWidth={1.4} />}
    text={label('app_str_job_search_hint', 'Type a word from a job’s title')}
  />
);

function Found({ siteId, title }: { siteId: string; title: string }) {
  const jobs = useJobs(siteId, title);
  useResultsTold(title, jobs);
  const hint = label('app_str_try_other_word', 'Try another word, or only a part of it');
  return <JobRows jobs={jobs} siteId={siteId} hint={hint} />;
}
