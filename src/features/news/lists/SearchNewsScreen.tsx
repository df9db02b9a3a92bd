import { Search } from 'lucide-react';
import { Notice } from '@/components/Notice';
import { SearchHeader } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { useSearchText } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { LoadNews } from './LoadNews';
import { NewsList } from './NewsList';

/** Looks for words in the headlines. */
export function SearchNewsScreen() {
  const { text, setText, question } = useSearchText();
  return (
    <>
      <SearchHeader
        title={label('app_str_news', 'News')}
        hint={label('app_str_search_here', 'Search here')}
        value={text}
        onChange={setText}
      />
      <Screen>
        {question === '' ? <NothingYet isTyped={text.trim() !== ''} /> : <NewsList searchText={question} />}
      </Screen>
    </>
  );
}

function NothingYet({ isTyped }: { isTyped: boolean }) {
  if (isTyped) return <LoadNews />;
  const hint = label('app_str_news_search_hint', 'Type a word from the headline');
  return <Notice picture={<Search size={48} strokeWidth={1.4} />} text={hint} />;
}
