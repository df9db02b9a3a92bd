import { ChevronDown } from 'lucide-react';
import { useCallback, useState } from 'react';
import { ask } from '@/api/ask';
import { type ApplicantUsers, getJobAppliedUsersByJobVacancyId } from '@/api/jobs';
import { NoDataFound } from '@/components/Notice';
import { PaginationListing } from '@/components/PaginationListing';
import { Screen } from '@/components/Screen';
import { usePagedList } from '@/components/usePagedList';
import { hasMoreUnlessZero } from '@/core/hasMoreUnlessZero';
import { label } from '@/core/LanguageLabels';
import { nameOf } from '../decision';
import { ApplicantCard, LoadApplicants } from './ApplicantCard';
import styles from './applicants.module.css';

type State = 'all' | 'shortListed' | 'selected' | 'rejected';

const states = (): [State, string][] => [
  ['all', label('app_str_all', 'All')],
  ['shortListed', nameOf('shortlisted')],
  ['selected', nameOf('selected')],
  ['rejected', nameOf('rejected')],
];

/** Who has applied for a job of the member's own, and what becomes of them. */
export function EmployerDashboardScreen({ jobId: job_vacancy_id }: { jobId: string }) {
  const [sortBy, setSortBy] = useState<State>('all');
  const load = useCallback(
    (page: number) => ask(getJobAppliedUsersByJobVacancyId, { job_vacancy_id, page, sortBy }),
    [job_vacancy_id, sortBy],
  );
  const list = usePagedList(
    { sortBy },
    async (page) => {
      const { data, loadMore } = await load(page);
      return {
        items: data.applicant_users.map((applicant) => ({ ...applicant, page })),
        more: hasMoreUnlessZero(loadMore),
      };
    },
    ({ applicant_id }) => applicant_id,
  );
  const { reload } = list;
  const draw = useCallback(
    ({ page, ...applicant }: ApplicantUsers & { page: number }) => (
      <ApplicantCard
        applicant={applicant}
        jobId={job_vacancy_id}
        loadAnew={async () => {
          // Others may have applied or withdrawn, which moves applicants from one page to the next.
          const findOn = async (place: number) =>
            (await load(place)).data.applicant_users.find(
              ({ applicant_id }) => applicant_id === applicant.applicant_id,
            );
          const nobody = () => undefined;
          return (
            (await findOn(page)) ??
            (await findOn(page + 1).catch(nobody)) ??
            (page > 1 ? findOn(page - 1).catch(nobody) : undefined)
          );
        }}
        onDecided={reload}
      />
    ),
    [job_vacancy_id, load, reload],
  );
  return (
    <Screen
      title={label('app_str_applicants', 'Applicants')}
      actions={
        <div className={styles.state}>
          <select
            aria-label={label('app_str_filter', 'Filter')}
            value={sortBy}
            onChange={({ target }) => setSortBy(target.value as State)}
          >
            {states().map(([state, name]) => (
              <option key={state} value={state}>
                {name}
              </option>
            ))}
          </select>
          <ChevronDown size={14} strokeWidth={3.5} aria-hidden="true" />
        </div>
      }
    >
      <PaginationListing
        list={list}
        placeholder={<LoadApplicants />}
        empty={
          <NoDataFound
            text={label('app_str_no_applicant_found', 'No Applicant Found')}
            hint={
              sortBy === 'all' ? label('app_str_applicants_hint', 'Members who apply for this job appear here') : ''
            }
          />
        }
      >
        {draw}
      </PaginationListing>
    </Screen>
  );
}
