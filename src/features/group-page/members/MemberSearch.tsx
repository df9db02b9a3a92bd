/*
 * Joins a search field to the members found for its text. What is typed goes to useSearch, which
 * gives back the question that the results belong to. An empty question shows a prompt to type;
 * otherwise the loaded page shows the rows, or a notice if there are none. Callers decide through
 * the children function what a row looks like and does.
 */
import { Search } from 'lucide-react';
import type { ReactNode } from 'react';
import { ask } from '@/api/ask';
import { type SuggestData, suggestSiteMembers } from '@/api/groupPage';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound, Notice } from '@/components/Notice';
import { SearchHeader } from '@/components/places/SearchHeader';
import { RowList } from '@/components/RowList';
import { Screen } from '@/components/Screen';
import { useResultsTold } from '@/components/useResultsTold';
import { useSearch } from '@/components/useSearch';
import { label } from '@/core/LanguageLabels';
import { LoadMembers } from './LoadMembers';

/**
 * The list item and its key are made here from the member's id, so children returns just the
 * content of a row.
 */
interface MemberSearchProps {
  siteId: string;
  /** Stands above what is found. */
  top?: ReactNode;
  /** Draws the row of a member who was found. */
  children: (member: SuggestData) => ReactNode;
}

/** A page that finds members of a group by their names. */
export function MemberSearch({ siteId, top, children }: MemberSearchProps) {
  // The field shows text, while everything about results goes by question. The two can differ
  // while somebody is typing.
  const { text, setText, question, found } = useSearch(
    async (searchText) => (await ask(suggestSiteMembers, { site_id: siteId, searchText })).data,
  );
  // Takes the question and not the text, so that the results are told together with the words they
  // were found for.
  useResultsTold(question, { items: found.data });
  return (
    <>
      <SearchHeader
        title={label('app_str_hint_search_member', 'Search Member')}
        hint={label('app_str_search_here', 'Search here')}
        value={text}
        onChange={setText}
      />
      <Screen>
        {top}
        {question === '' ? (
          <Notice
            picture={<Search size={48} strokeWidth={1.4} />}
            text={label('app_str_empty_search_field_error_msg', 'Type a name to search')}
            hint={label('app_str_search_group_members_hint', 'Finds the members of this group.')}
          />
        ) : (
          <LoadedPage page={found} placeholder={<LoadMembers hasNamesOnly />}>
            {(members) =>
              members?.length ? (
                <RowList>
                  {members.map((member) => (
                    <li key={member.id}>{children(member)}</li>
                  ))}
                </RowList>
              ) : (
                <NoDataFound hint={label('app_str_no_such_member_hint', 'Nobody in this group has such a name.')} />
              )
            }
          </LoadedPage>
        )}
      </Screen>
    </>
  );
}
