/*
 * Sends the client's job requests to a started backend and checks both the answers and the
 * refusals. Member 1 is signed in before each test, and a test that needs another view signs in as
 * member 2. Within a test the steps build on what earlier ones have saved or removed, so their
 * order matters.
 */
import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import {
  applyJob,
  cancelJobApply,
  createUpdateJob,
  deleteJob,
  getJobAppliedUsersByJobVacancyId,
  jobApplyList,
  jobDetails,
  jobList,
  UpdateJobStatus,
} from '@/api/jobs';
import { signInAs, startBackend } from '@/testing/backend';
import { chatSeed } from '../data/chat';

const backend = startBackend();
beforeEach(() => signInAs(1));

const details = async (job_vacancy_id: string) => (await ask(jobDetails, { job_vacancy_id })).data;
/**
 * Empty texts switch a filter off, so a call with just a page number asks for all jobs.
 */
const pageOf = (page: number, title = '', site_id = '') => ask(jobList, { title, page, site_id, isMyVillage: '' });
const applicants = async (sortBy: 'all' | 'shortListed' | 'selected' | 'rejected', page = 1) =>
  (await ask(getJobAppliedUsersByJobVacancyId, { job_vacancy_id: '1', page, sortBy })).data.applicant_users;

test('jobs come page by page, by their title and for a group', async () => {
  const pages = [await pageOf(1), await pageOf(2), await pageOf(3)];
  // Each pair is the number of jobs and the pages left. 26 jobs make three pages, so the first has
  // 3 - 1 = 2 pages after it and the last, with its 6 jobs, has none.
  expect(pages.map(({ data, loadMore }) => [data.length, loadMore])).toEqual([
    [10, 2],
    [10, 1],
    [6, 0],
  ]);
  // The blank and the capitals are there on purpose: the search has to trim and lower the words
  // before it compares.
  expect((await pageOf(1, ' BAKER')).data.map(({ id }) => id)).toEqual(['2']);
  expect((await pageOf(1, '', '5')).data.map(({ title }) => title)).toEqual(['Block printer']);
});

test('members apply once, with enough years, and withdraw until it is decided', async () => {
  await signInAs(2);
  const apply = (experience: string) =>
    ask(applyJob, {
      job_vacancy_id: '2',
      email: 'rohan@example.com',
      mobile_no: '9876543211',
      experience,
      reference_by: '',
      document_file: new File(['me'], 'resume.pdf'),
    });
  // Job 2 asks for 2 years, so 1 is refused and 3 is enough. The refused attempt must store
  // nothing, or the next one would fail as a second application.
  await expect(apply('1')).rejects.toThrow('This job asks for 2 years of experience.');
  await apply('3');
  await expect(apply('3')).rejects.toThrow('already applied');
  expect(await details('2')).toMatchObject({ isUserApplyJob: true, is_selected: false });
  const { data } = await ask(jobApplyList, { page: 1, site_id: '' });
  // The `user` in this list is the member who posted the job, not the one who applied.
  expect(data.map(({ job_vacancy_id, user }) => [job_vacancy_id, user.name])).toContainEqual(['2', 'Lakshmi Nair']);

  await ask(cancelJobApply, { job_vacancy_id: '2' });
  expect((await details('2')).isUserApplyJob).toBe(false);
  // Member 2 has applied for job 5 and has had an answer. Without an application the refusal would
  // be a different one.
  await expect(ask(cancelJobApply, { job_vacancy_id: '5' })).rejects.toThrow('decided');
  // An application can hold several decisions at once, here a shortlisting and a rejection.
  expect(await details('7')).toMatchObject({ is_short_listed: true, is_selected: false, is_rejected: true });
  // Member 2 didn't post job 1, so the check of the poster refuses before any applicant is listed.
  await expect(applicants('all')).rejects.toThrow('isn’t yours');
});

test('who has posted a job decides on its applicants, one state at a time', async () => {
  // 25 applicants take three pages, of 10, 10 and 5.
  expect([...(await applicants('all')), ...(await applicants('all', 2)), ...(await applicants('all', 3))]).toHaveLength(
    25,
  );
  const [first] = await applicants('rejected');
  const user_id = first!.applicant_id;
  const decision = { job_vacancy_id: '1', message: 'Welcome', user_id, status: 'select', isRepeated: false } as const;
  expect((await ask(UpdateJobStatus, decision)).message).toBe(`${first!.applicant_name} has been told.`);
  // The decision's message has to arrive as the newest one in the chat between the poster and the
  // applicant.
  const messages = backend().store.of(chatSeed).between(1, Number(user_id))!.messages;
  expect(messages.at(-1)).toMatchObject({ from: 1, text: 'Welcome' });
  const selected = (await applicants('selected')).find(({ applicant_id }) => applicant_id === user_id);
  // `is_rejected` is as important as `is_selected` here: the new decision must replace the
  // rejection, not join it.
  expect(selected).toMatchObject({ is_selected: true, is_rejected: false });
  await expect(ask(UpdateJobStatus, { ...decision, user_id: '5' })).rejects.toThrow('withdrawn');
  // Even a job that is already filled can be deleted.
  await ask(deleteJob, { job_vacancy_id: '1' });
  await expect(details('1')).rejects.toThrow('no longer there');
});

test('a job is saved as the form sends it, and changed under its id', async () => {
  const job = {
    application_id: '2',
    location_id: '7',
    title: 'Dyer',
    description: 'Blue hands',
    external_link: '',
    address: '12 Mill Road',
    qualification: ['Any', 'Diploma in Weaving'],
    experience: '0',
    workplace_type: 'On Site',
    employment_type: 'Full Time',
    company_name: 'Patel Handlooms',
    skills: ['Dyeing', 'Patience'],
    id: '',
    site_id: '5',
    image_url: new File(['blue'], 'blue.jpg'),
  };
  await ask(createUpdateJob, job);
  // Saving doesn't return the new id, so the job is looked up by its title. The default only
  // matters if nothing is found; then the id is empty and the next check fails.
  const [{ id } = { id: '' }] = (await pageOf(1, 'dyer')).data;
  const { qualification, skills: jobskill, address } = job;
  expect(await details(id)).toMatchObject({ qualification, jobskill, address, site_id: '5', location_id: '7' });
  await ask(createUpdateJob, { ...job, id, title: 'Master dyer' });
  // Both titles contain "dyer", and the expected list has one entry. If the change had made a
  // second job, this would fail.
  expect((await pageOf(1, 'dyer')).data).toMatchObject([{ id, title: 'Master dyer' }]);
  // One skill more than the 10 allowed.
  const skills = Array.from({ length: 11 }, (_, index) => `Skill ${index}`);
  await expect(ask(createUpdateJob, { ...job, skills })).rejects.toThrow('at most 10 skills');
  await expect(ask(createUpdateJob, { ...job, id: '2' })).rejects.toThrow('isn’t yours');
});
