/*
 * Runs the search while the member types: useSearch turns the text into a question and its reply,
 * and the page shows the recent searches, the suggestions or a notice to match. Suggestions and
 * recent searches both go through openResults, which puts SearchListTab on top. Submitting the
 * field takes the same way, but after a pause.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ask } from '@/api/ask';
import { type Suggestions, searchAutocomplete } from '@/api/directory';
import { CustomLinearLoading } from '@/components/CustomLinearLoading';
import { LoadedPage } from '@/components/LoadedPage';
import { Note } from '@/components/Note';
import { NoDataFound } from '@/components/Notice';
import { SearchHeader } from '@/components/places/SearchHeader';
import { Screen } from '@/components/Screen';
import { useResultsTold } from '@/components/useResultsTold';
import { usePausedText, useSearch } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { pauses } from '@/core/pauses';
import { announce } from '@/core/spoken';
import { useOnTop, useOpenPage } from '@/navigation/hooks';
import { otherWord, type Tab } from './kinds';
import { RecentSearches } from './RecentSearches';
import { QrCodeButton } from './SearchBoxButton';
import { SearchListTab } from './SearchListTab';
import { SuggestionList } from './SuggestionList';

/**
 * The fewest letters that are searched for. The wording of tooShort names the same number, so the
 * two must change together.
 */
const SHORTEST = 3;

const suggest = async (searchText: string) => (await ask(searchAutocomplete, { searchText })).data;

/**
 * Joins the four lists only to count and tell them; the kinds are lost here, so SuggestionList
 * gets the reply itself.
 */
const entriesIn = ({ businessList, placeList, categoryList, personList }: Suggestions): unknown[] =>
  [businessList, placeList, categoryList, personList].flat();

/** Suggests entries of the directory while the member types, and shows the last searches before that. */
export function SearchBusinessesScreen() {
  const openPage = useOpenPage();
  const { text, setText, question, found } = useSearch(suggest, SHORTEST);
  // Results for an earlier text would mislead.
  const typed = text.trim();
  // The question lags behind the field: with "pizz" typed and "piz" still the question, this is
  // false and no suggestions are drawn.
  const isAnswered = question === typed;
  const entries = isAnswered && found.data ? entriesIn(found.data) : null;
  // False while no reply fits the text, as entries is null then. Submitting therefore remains
  // possible before the suggestions have come.
  const isRecordEmpty = entries?.length === 0;

  // The hint that the text is too short waits until the member stops typing.
  const finished = usePausedText(typed);
  // With "pi" in the field, this turns true once the paused text is "pi" as well. An empty field
  // isn't too short: it has the recent searches.
  const isTooShort = typed !== '' && typed.length < SHORTEST && finished === typed;
  const tooShort = label('app_str_search_shortest', 'Type at least three letters');
  // The note in the footer is only seen, so it is also announced, once each time it appears.
  useEffect(() => {
    if (isTooShort) announce(tooShort);
  }, [isTooShort, tooShort]);
  const nothing = label('app_str_no_result_found_msg', 'Sorry, no results found for your search term!');
  useResultsTold(question, { items: entries, none: nothing });

  /** Opens the results. Their text goes into the field, where the member finds it when they come back. */
  function openResults(query: string, kind: Tab): void {
    setText(query);
    openPage(<SearchListTab query={query} kind={kind} />);
  }
  const submit = useSubmission(typed.length >= SHORTEST && !isRecordEmpty, () => openResults(typed, 'all'));

  return (
    <>
      <SearchHeader
        title={label('app_str_home_tab_search', 'Search')}
        hint={label('app_str_search_here', 'Search here')}
        value={text}
        onChange={setText}
        onSubmitted={submit}
        whenEmpty={<QrCodeButton />}
      />
      <Screen footer={isTooShort && <Note>{tooShort}</Note>}>
        {question === '' && <RecentSearches onSearch={openResults} />}
        {question !== '' && isAnswered && (
          <LoadedPage page={found} placeholder={<CustomLinearLoading />}>
            {(suggestions) =>
              suggestions && !isRecordEmpty ? (
                <SuggestionList found={suggestions} query={question} onSearch={openResults} />
              ) : (
                <NoDataFound text={nothing} hint={otherWord()} />
              )
            }
          </LoadedPage>
        )}
      </Screen>
    </>
  );
}

/** Returns a function that calls `send` after a pause, unless nothing matches by then or another page has opened. */
function useSubmission(isPossible: boolean, send: () => void): () => void {
  // State rather than a timer started in the handler, so that the effect below can cancel the
  // timer when the page goes away. Submitting again while it waits changes nothing and doesn't
  // restart the pause.
  const [isWaiting, setWaiting] = useState(false);
  const onTop = useOnTop();
  // An effect event sees the values of the latest render. So the checks, and the text that send
  // uses, are those at the end of the pause, not those at the time of submitting.
  const finish = useEffectEvent(() => {
    setWaiting(false);
    if (isPossible && onTop) send();
  });
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => finish(), pauses.typing);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  // The first of two checks: a text that is too short, or known to match nothing, doesn't even
  // start the pause.
  return () => isPossible && setWaiting(true);
}
