import { Search } from 'lucide-react';
import { useState } from 'react';
import { Notice } from '@/components/Notice';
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
      <SearchHeader
        title={label('app_str_search_groups', 'Search groups')}
        hint={label('app_str_search_here', 'Search here')}
        value={text}
        onChange={setText}
      />
      <Screen>
        {question === '' ? (
          <Notice
            picture={<Search size={48} strokeWidth={1.4} />}
            text={label('app_str_empty_search_field_error_msg', 'Type a name to search')}
            hint={label('app_str_search_groups_hint', 'Finds all groups of the club.')}
          />
        ) : (
          <GroupDirectory searchText={question} sortBy={sortBy} onSort={setSortBy} />
        )}
      </Screen>
    </>
  );
}
