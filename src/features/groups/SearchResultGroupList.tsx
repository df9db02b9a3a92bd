import { useState } from 'react';
import { SearchHeader } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { useSearchText } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { GroupDirectory, type GroupOrder } from './GroupDirectory';

/** Finds groups by their names. */
export function SearchResultGroupList() {
  const { text, setText, question } = useSearchText();
  const [sortBy, setSortBy] = useState<GroupOrder>('popular');
  return (
    <>
      <SearchHeader hint={label('app_str_search_here', 'Search here')} value={text} onChange={setText} />
      <Screen>{question !== '' && <GroupDirectory searchText={question} sortBy={sortBy} onSort={setSortBy} />}</Screen>
    </>
  );
}
