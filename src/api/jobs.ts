import { list, looseFields, type Read, record } from '@/core/record';
import { file, fixed, joined, keys, number, oneOf } from './keys';
import { post, replyWith, upload } from './operation';

/** What a member who looks for work offers. Its lists go back with a save, so they are read whole. */
const myJobsData = record({
  ...looseFields('id', 'application_id', 'user_id', 'qualification', 'experience', 'workplace_type'),
  ...looseFields('employment_type', 'type', 'status', 'created_at', 'image_fullurl'),
  jobskill: list(record(looseFields('job_vacancy_id', 'skill_name'))),
  job_location: list(
    record(looseFields('id', 'job_vacancy_id', 'location_id', 'city', 'state', 'district', 'country')),
  ),
});
export type MyJobsData = Read<typeof myJobsData>;

export const jobList = post(
  'jobList',
  keys(
    'title',
    { loacation_id: fixed(''), employment_type: fixed(''), workplace_type: fixed(''), skill: fixed('') },
    { company_name: fixed(''), page: number, limit: fixed('10') },
    'site_id',
    { isMyVillage: oneOf('', 1) },
  ),
);
export const jobDetails = post('JobDetails', keys('job_vacancy_id'));

// Applying
export const applyJob = upload(
  'applyJob',
  keys('job_vacancy_id email mobile_no experience reference_by', { document_file: file }),
);
export const cancelJobApply = post('cancelJobApply', keys('job_vacancy_id'));
export const jobApplyList = post('jobApplyList', keys({ page: number, limit: fixed('10') }, 'site_id'));

// Hiring
export const myJobs = post('myJobs', {}, { reply: replyWith(list(myJobsData)) });
/** The picture goes along even if it didn't change. */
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
);
export const deleteJob = post('deleteJob', keys('job_vacancy_id'));
export const getJobAppliedUsersByJobVacancyId = post(
  'getJobAppliedUsersByJobVacancyId',
  keys('job_vacancy_id', {
    limit: fixed('10'),
    page: number,
    sortBy: oneOf('all', 'shortListed', 'selected', 'rejected'),
  }),
);
export const UpdateJobStatus = post(
  'UpdateJobStatus',
  keys('job_vacancy_id message', { status: oneOf('shortList', 'select', 'reject') }, 'user_id'),
);
