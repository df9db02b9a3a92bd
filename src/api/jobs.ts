import { globals } from '@/core/globals';
import { hasMoreUnlessZero } from '@/core/hasMoreUnlessZero';
import {
  isOn,
  list,
  looseFields,
  namesIn,
  type Read,
  type Reader,
  record,
  recordOrEmpty,
  rows,
  textOf,
  texts,
} from '@/core/record';
import { byNewId } from './again';
import { allRows } from './allRows';
import { ask, isGone } from './ask';
import { isSameText } from './isSameText';
import type { Kind, Scalar } from './keys';
import { file, fixed, joined, keys, number, oneOf } from './keys';
import { commonResponse, post, read, replyWith, upload } from './operation';

/** Empty texts once the person has left the club. */
const person = recordOrEmpty(texts('id', 'name'));

const jobRow = record({
  ...texts('id', 'user_id', 'title', 'company_name', 'image_fullurl', 'created_at_diff'),
  location: recordOrEmpty(texts('city', 'district')),
  user: person,
});
/** A job as the lists have it; `created_at_diff` is its age in words. */
export type JobRow = Read<typeof jobRow>;

const skillNames = rows(record(texts('skill_name')));
const jobDetailsRecord = record({
  ...texts('id', 'site_id', 'title', 'company_name', 'description', 'external_link', 'image_fullurl'),
  ...texts('location_id', 'address', 'experience', 'workplace_type', 'employment_type'),
  location: recordOrEmpty(texts('city', 'district', 'state')),
  /** The degrees that the job asks for. */
  qualification: namesIn,
  jobskill: ((skills, at) => skillNames(skills, at).map(({ skill_name }) => skill_name)) as Reader<string[]>,
  user: person,
  /** How the member's own application stands. */
  isUserApplyJob: isOn,
  is_short_listed: isOn,
  is_selected: isOn,
  is_rejected: isOn,
});
export type JobDetails = Read<typeof jobDetailsRecord>;

const jobInfo = record({
  ...texts('id', 'job_vacancy_id'),
  job_vacancy: recordOrEmpty(texts('title', 'image_fullurl', 'created_at_diff')),
  /** Who posted the job. */
  user: person,
});
/** A member's own application, with the job that it is for. */
export type JobInfo = Read<typeof jobInfo>;

const applicantUsers = record({
  ...texts('applicant_id', 'applicant_name', 'applicant_image', 'current_company_name', 'city', 'district'),
  ...texts('document_fullurl', 'applied_time'),
  is_short_listed: isOn,
  is_selected: isOn,
  is_rejected: isOn,
});
/** One applicant for a job. */
export type ApplicantUsers = Read<typeof applicantUsers>;

/**
 * What a member who looks for work offers. A save sends the lists back, so the reply fails if any of their rows can't
 * be read.
 */
const myJobsData = record({
  ...looseFields('id', 'application_id', 'user_id', 'qualification', 'experience', 'workplace_type'),
  ...looseFields('employment_type', 'type', 'status', 'created_at', 'image_fullurl'),
  jobskill: list(record(looseFields('job_vacancy_id', 'skill_name'))),
  job_location: list(
    record(looseFields('id', 'job_vacancy_id', 'location_id', 'city', 'state', 'district', 'country')),
  ),
});
export type MyJobsData = Read<typeof myJobsData>;

export const jobList = read(
  'jobList',
  keys(
    'title',
    { loacation_id: fixed(''), employment_type: fixed(''), workplace_type: fixed(''), skill: fixed('') },
    { company_name: fixed(''), page: number, limit: fixed('10') },
    'site_id',
    { isMyVillage: oneOf('', 1) },
  ),
  { reply: replyWith(rows(jobRow)) },
);
export const jobDetails = read('JobDetails', keys('job_vacancy_id'), { reply: replyWith(jobDetailsRecord) });

const hasApplied = async (job_vacancy_id: Scalar) => (await ask(jobDetails, { job_vacancy_id })).data.isUserApplyJob;

// Applying
export const applyJob = upload(
  'applyJob',
  keys('job_vacancy_id email mobile_no experience reference_by', { document_file: file }),
  { again: { isDone: ({ job_vacancy_id }) => hasApplied(job_vacancy_id) }, reply: commonResponse },
);
export const cancelJobApply = post('cancelJobApply', keys('job_vacancy_id'), {
  again: { isDone: async ({ job_vacancy_id }) => !(await hasApplied(job_vacancy_id)) },
  reply: commonResponse,
});
export const jobApplyList = read('jobApplyList', keys({ page: number, limit: fixed('10') }, 'site_id'), {
  reply: replyWith(rows(jobInfo)),
});

// Hiring
export const myJobs = read('myJobs', {}, { reply: replyWith(list(myJobsData)) });
/** Creates a job, or saves the one that `id` names. The picture must be sent even if it hasn't changed. */
export const createUpdateJob = upload(
  'createUpdateJob',
  keys(
    'application_id location_id title description external_link address',
    { qualification: joined },
    'experience workplace_type employment_type company_name',
    { type: fixed('Job Hiring'), skills: joined },
    'id site_id',
    { image_url: file },
  ),
  {
    about: ['site_id', 'id'],
    again: ({ id, title, site_id }) =>
      textOf(id) === ''
        ? byNewId(
            () => ownJobs(textOf(title).trim(), site_id),
            (made) => ({ data: { id: made } }),
          )
        : 'harmless',
    /**
     * Empty after a usual save, since the back end doesn't tell the id of a new job. After a lost reply it is looked
     * up.
     */
    reply: replyWith(recordOrEmpty(texts('id'))),
  },
);
async function ownJobs(title: string, site_id: Scalar): Promise<string[]> {
  const { data } = await ask(jobList, { title, site_id, page: 1, isMyVillage: '' });
  return data.filter((job) => job.user_id === globals.userID && isSameText(job.title, title)).map(({ id }) => id);
}
export const deleteJob = post('deleteJob', keys('job_vacancy_id'), {
  again: { isDone: (job) => isGone(ask(jobDetails, job)) },
  reply: commonResponse,
});
export const getJobAppliedUsersByJobVacancyId = read(
  'getJobAppliedUsersByJobVacancyId',
  keys('job_vacancy_id', {
    limit: fixed('10'),
    page: number,
    sortBy: oneOf('all', 'shortListed', 'selected', 'rejected'),
  }),
  { reply: replyWith(recordOrEmpty({ applicant_users: rows(applicantUsers) })) },
);
/** Whether the applicant has this decision already, or may have it. */
const isRepeated: Kind<boolean> = { isUnsent: true, isPassing: true };
export const UpdateJobStatus = post(
  'UpdateJobStatus',
  keys('job_vacancy_id message', { status: oneOf('shortList', 'select', 'reject') }, 'user_id', { isRepeated }),
  {
    about: ['job_vacancy_id', 'user_id', 'status'],
    // A repeated decision changes nothing, so nothing tells whether it has arrived.
    again: ({ isRepeated }) => (isRepeated ? 'unclear' : { isDone: isDecided }),
    reply: commonResponse,
  },
);
const DECIDED = { shortList: 'shortListed', select: 'selected', reject: 'rejected' } as const;
interface Decision extends Record<'job_vacancy_id' | 'user_id', Scalar> {
  status: keyof typeof DECIDED;
}
/** Whether the applicant is among those with this decision. */
async function isDecided({ job_vacancy_id, user_id, status }: Decision): Promise<boolean> {
  const decided = await allRows(async (page) => {
    const question = { job_vacancy_id, page, sortBy: DECIDED[status] };
    const { data, loadMore } = await ask(getJobAppliedUsersByJobVacancyId, question);
    return {
      data: data.applicant_users.map(({ applicant_id: id }) => ({ id })),
      loadMore: Number(hasMoreUnlessZero(loadMore)),
    };
  });
  return decided.some(({ id }) => id === textOf(user_id));
}
