import { ChevronRight } from 'lucide-react';
import { useCallback, useEffect } from 'react';
import { ListEnd } from '@/components/ListEnd';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Spinner } from '@/components/Spinner';
import { usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useStack } from '@/navigation/hooks';
import type { PageStack } from '@/navigation/PageStack';
import { BusinessCard } from '../BusinessCard';
import type { Result } from './entries';
import { type ResultKind, tabName } from './kinds';
import { openEntry } from './openEntry';
import { PostResult } from './PostResult';
import { loadResults, loadSections, type Question, type Section } from './requests';
import styles from './SearchListTab.module.css';

interface ResultsProps {
  question: Question;
  isShown: boolean;
  /** Tells the screen whether the shown tab is waiting for a reply. */
  onLoading: (isLoading: boolean) => void;
}

/** As many as a section holds at most: there may be more. */
const FULL_SECTION = 5;

export function KindResults({ question, kind, ...tab }: ResultsProps & { kind: ResultKind }) {
  const stack = useStack();
  const list = usePagedList('', (page) => loadResults(question, kind, page));
  useLoading(list.isFirstLoad || list.isLoading, tab);
  const draw = useCallback((result: Result) => <ResultRow result={result} stack={stack} />, [stack]);
  return (
    <PaginationListing list={list} placeholder={<Waiting />} empty={<NoDataFound />}>
      {draw}
    </PaginationListing>
  );
}

export function AllResults({ question, onViewAll, ...tab }: ResultsProps & { onViewAll: (kind: ResultKind) => void }) {
  const list = usePagedList(
    '',
    () => loadSections(question),
    ({ kind }) => kind,
  );
  useLoading(list.isFirstLoad || list.isLoading, tab);
  if (list.isFirstLoad) return <Waiting />;
  return (
    <>
      {list.items.map((section) => (
        <SectionView key={section.kind} {...section} onViewAll={() => onViewAll(section.kind)} />
      ))}
      {list.items.length === 0 && !list.failure && !list.isLoading && <NoDataFound />}
      <ListEnd list={list} />
    </>
  );
}

function useLoading(isLoading: boolean, { isShown, onLoading }: Pick<ResultsProps, 'isShown' | 'onLoading'>): void {
  useEffect(() => {
    if (isShown) onLoading(isLoading);
  }, [isLoading, isShown, onLoading]);
}

const Waiting = () => (
  <div className={styles.waiting} role="status" aria-label={label('app_str_loading', 'Loading')}>
    <Spinner />
  </div>
);

function SectionView({ kind, results, onViewAll }: Section & { onViewAll: () => void }) {
  const stack = useStack();
  return (
    <section className={styles.section}>
      <h2>
        {tabName(kind)}
        <ChevronRight size={18} aria-hidden="true" />
      </h2>
      <ul>
        {results.map((result) => (
          <li key={result.id}>
            <ResultRow result={result} stack={stack} />
          </li>
        ))}
      </ul>
      {results.length === FULL_SECTION && (
        <button type="button" className={styles.viewAll} onClick={onViewAll}>
          {label('app_str_view_all', 'View all')}
        </button>
      )}
    </section>
  );
}

function ResultRow({ result, stack }: { result: Result; stack: PageStack }) {
  if (result.kind === 'post') return <PostResult post={result.post} stack={stack} />;
  const { picture, name, ownerName, address, categories } = result;
  const texts = { name, ownerName, address, categories };
  return <BusinessCard logo={picture} {...texts} onOpen={() => openEntry(stack, result)} />;
}
