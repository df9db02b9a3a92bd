/*
 * Shows what a search found, either as one paged list for a single kind or as short sections for
 * all kinds. Both forms load by the same question, tell the screen whether they are loading, and
 * drop a post from their loaded data when it is removed. ResultRow draws a single result for both,
 * and a full section offers a button that leads to the list of its kind.
 */
import { ChevronRight } from 'lucide-react';
import { useCallback, useEffect } from 'react';
import { LoadedPage } from '@/components/LoadedPage';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Parts } from '@/components/Parts';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { TextButton } from '@/components/TextButton';
import { useLoad } from '@/components/useLoad';
import { usePagedList } from '@/components/usePagedList';
import { useResultsTold } from '@/components/useResultsTold';
import { label } from '@/core/LanguageLabels';
import { CustomPost, useRemovedPosts } from '@/features/posts/shared';
import { useOnTop, useStack } from '@/navigation/hooks';
import type { PageStack } from '@/navigation/PageStack';
import { BusinessCard } from '../BusinessCard';
import type { Result } from './entries';
import { otherWord, type ResultKind, tabName } from './kinds';
import { openEntry } from './openEntry';
import styles from './ResultLists.module.css';
import { RowSection } from './RowSection';
import { loadResults, loadSections, type Question, type Section } from './results';

interface ResultsProps {
  question: Question;
  /** Tells the screen whether the tab in use waits for a reply. */
  onLoading: (isLoading: boolean) => void;
}

/** The most results that a section can have. One with so many may have more. */
const FULL_SECTION = 5;

/**
 * Compares the kind as well as the id, since ids are matched here across kinds: removing post 7
 * must leave a business with the id 7 in place.
 */
const withoutPost = (results: Result[], id: string): Result[] =>
  results.filter((result) => result.kind !== 'post' || result.id !== id);

/**
 * The paged list of one kind. A removed post is taken out of the pages already loaded, without
 * another request.
 */
export function KindResults({ question, kind, onLoading }: ResultsProps & { kind: ResultKind }) {
  const stack = useStack();
  const list = usePagedList('', (page) => loadResults(question, kind, page));
  useLoading(list.isLoading, onLoading);
  useResultsTold(question.query, list);
  useRemovedPosts((id) => list.change((results) => withoutPost(results, id)));
  // Keeps the same function from one render to the next as long as the stack is the same.
  const draw = useCallback((result: Result) => <ResultRow result={result} stack={stack} />, [stack]);
  return (
    <PaginationListing list={list} empty={<NothingFound />}>
      {draw}
    </PaginationListing>
  );
}

/**
 * The first results of each kind, loaded together by one call of loadSections.
 */
export function AllResults({
  question,
  onLoading,
  onViewAll,
}: ResultsProps & { onViewAll: (kind: ResultKind) => void }) {
  const page = useLoad('', () => loadSections(question));
  useLoading(page.isLoading, onLoading);
  // Until the reply is there, items and more are both undefined. With sections of 5 and 3 results,
  // 8 items are told and more is true, because one section is full.
  useResultsTold(question.query, {
    items: page.data?.flatMap(({ results }) => results),
    more: page.data?.some(({ results }) => results.length === FULL_SECTION),
  });
  // A section that held nothing but the removed post goes with it, title and all; when no section
  // remains, NothingFound takes their place. Before the reply has come there is nothing to change.
  useRemovedPosts((id) => {
    const sections = page.data?.map((section) => ({ ...section, results: withoutPost(section.results, id) }));
    if (sections) page.setData(sections.filter(({ results }) => results.length > 0));
  });
  return (
    <LoadedPage page={page} placeholder={<LoadBusinessListing />}>
      {(sections) =>
        sections.length === 0 ? (
          <NothingFound />
        ) : (
          sections.map((section) => (
            <SectionView key={section.kind} {...section} onViewAll={() => onViewAll(section.kind)} />
          ))
        )
      }
    </LoadedPage>
  );
}

const NothingFound = () => <NoDataFound hint={otherWord()} />;

/**
 * All tabs report to one flag of the screen, so only the one in use may write to it. Because
 * isInUse is a dependency, a tab also reports its present state at the moment it comes into use,
 * even if its loading hasn't changed.
 */
function useLoading(isLoading: boolean, onLoading: ResultsProps['onLoading']): void {
  const isInUse = useOnTop();
  useEffect(() => {
    if (isInUse) onLoading(isLoading);
  }, [isLoading, isInUse, onLoading]);
}

function SectionView({ kind, results, onViewAll }: Section & { onViewAll: () => void }) {
  const stack = useStack();
  return (
    <RowSection
      title={
        <span className={styles.title}>
          {tabName(kind)}
          <ChevronRight size={18} aria-hidden="true" />
        </span>
      }
    >
      <Parts items={results}>
        {(shown) => (
          <ul className={styles.rows}>
            {shown.map((result) => (
              <li key={result.id}>
                <ResultRow result={result} stack={stack} />
              </li>
            ))}
          </ul>
        )}
      </Parts>
      {results.length === FULL_SECTION && (
        <TextButton className={styles.viewAll} onClick={onViewAll}>
          {label('app_str_view_all', 'View all')}
        </TextButton>
      )}
    </RowSection>
  );
}

/**
 * Posts are dealt with first, as they have their own card and no name or address; after that line
 * the type is narrowed to results that fit a BusinessCard.
 */
function ResultRow({ result, stack }: { result: Result; stack: PageStack }) {
  if (result.kind === 'post') return <CustomPost post={result.post} />;
  const { picture, name, ownerName, address, categories } = result;
  const texts = { name, ownerName, address, categories };
  return <BusinessCard logo={picture} {...texts} onOpen={() => openEntry(stack, result)} />;
}
