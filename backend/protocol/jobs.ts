/*
 * Declares the requests for jobs, from the side of those who apply and of those who offer them.
 */
import { form, post } from './notation';

/**
 * `type=Job+Hiring` stands for "Job Hiring", as "+" is read as a blank. Names must match letter by
 * letter, which includes `loacation_id` and the capital in the path `JobDetails`. The filter says
 * `shortListed` but the new status `shortList`; neither is accepted for the other.
 */
export const protocol = [
  post(
    'jobList',
    'jobList',
    `title loacation_id= employment_type= workplace_type= skill= company_name= page# limit=10 site_id
     isMyVillage=|1#`,
  ),
  post('jobDetails', 'JobDetails', 'job_vacancy_id'),
  form('applyJob', 'applyJob', 'job_vacancy_id email mobile_no experience reference_by @document_file'),
  post('cancelJobApply', 'cancelJobApply', 'job_vacancy_id'),
  post('jobApplyList', 'jobApplyList', 'page# limit=10 site_id'),
  post('myJobs', 'myJobs'),
  form(
    'createUpdateJob',
    'createUpdateJob',
    `application_id location_id title description external_link address qualification experience workplace_type
     employment_type company_name type=Job+Hiring skills id site_id @image_url`,
  ),
  post('deleteJob', 'deleteJob', 'job_vacancy_id'),
  post(
    'getJobAppliedUsersByJobVacancyId',
    'getJobAppliedUsersByJobVacancyId',
    'job_vacancy_id limit=10 page# sortBy=all|shortListed|selected|rejected',
  ),
  post('UpdateJobStatus', 'UpdateJobStatus', 'job_vacancy_id message status=shortList|select|reject user_id'),
];
