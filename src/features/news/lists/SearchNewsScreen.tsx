import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { SearchHeader } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { useSearchText } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { NewsList } from './NewsList';

/** Looks for words in the headlines. */
export function SearchNewsScreen() {
  const { text, setText, question } = useSearchText();
  return (
    <>
      <SearchHeader hint={label('app_str_search_here', 'Search here')} value={text} onChange={setText} />
      <Screen>
        {question !== '' && <NewsList searchText={question} />}
        {question === '' && text.trim() !== '' && <LoadBusinessListing />}
      </Screen>
    </>
  );
}
