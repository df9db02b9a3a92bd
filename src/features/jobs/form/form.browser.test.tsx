import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { ask } from '@/api/ask';
import { jobDetails } from '@/api/jobs';
import { MyApp, overlays } from '@/core/MyApp';
import { rootStack } from '@/navigation/PageStack';
import { takePhoto } from '@/platform/photos';
import { sent, signInAs, startBackend } from '@/testing/backend';
import { openPage, said } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { jobsSeed } from '../../../../backend/data/jobs';
import { CreateJobPost } from './CreateJobPost';
import { JobForm } from './JobForm';
import { draftOf } from './jobDraft';
import { UpdateJobPost } from './UpdateJobPost';

vi.mock('@/platform/photos', async (original) => ({
  ...(await original<typeof import('@/platform/photos')>()),
  takePhoto: vi.fn(),
}));

const backend = startBackend();
beforeEach(async () => {
  MyApp.hideMessage();
  vi.mocked(takePhoto).mockResolvedValue(new File(['picture'], 'photo.jpg'));
  await signInAs(1);
});

const jobs = () => backend().store.of(jobsSeed);

test('a job is posted once all is told, and a refusal leaves the form as it is', async () => {
  const { screen, tap, closed } = await openPage(<CreateJobPost siteId="5" />);
  await tap('SUBMIT');
  await said('Job title is required');
  await expect.element(screen.getByText('Employment Type is Required')).toBeVisible();
  await screen.getByLabelText('Job Title *').fill('Dyer');
  await screen.getByLabelText('Company name *').fill('Patel Handlooms');
  await screen.getByLabelText('Workplace Type *').selectOptions('Remote');
  await screen.getByLabelText('Employment Type *').selectOptions('Internship');
  await screen.getByLabelText('Description *').fill('Indigo and madder');
  await tap('SUBMIT');
  await said('Please enter a pincode of 6 digits');
  // The failed check has put the focus into the field for the pincode.
  await userEvent.keyboard('380001');
  await expect.element(screen.getByLabelText('Enter pincode here')).toHaveValue('380001');
  await screen
    .getByRole('button', { name: /Ahmedabad/ })
    .first()
    .click();

  await tap('SUBMIT');
  await said('Please select at least one skill');
  await tap('Add Skill');
  await tap('PHP');
  await tap('Add Skill');
  await screen.getByRole('textbox', { name: 'Add Skill' }).fill(' [Dyeing], PHP ,Weaving ');
  await tap('Add');
  await tap('SUBMIT');
  await said('Please select at least one education qualification');
  await tap('Add Education');
  await tap('Master of Arts - MA');
  await tap('Any');
  rootStack.back();
  await screen.getByLabelText('Experience Needed').fill('1.5');
  await screen.getByLabelText('External Link').fill('patel.example/jobs');
  await tap('SUBMIT');
  await said('URL is not valid. Please use http or https with URL.');
  await screen.getByLabelText('External Link').fill('https://patel.example/jobs');
  await tap('SUBMIT');
  await said('Please select image');
  await tap('Click here to upload');
  await tap('From Gallery');
  await expect.element(screen.getByRole('button', { name: 'Remove image' })).toBeVisible();
  expect(sent('createUpdateJob')).toEqual([]);

  backend().trouble('createUpdateJob', { body: { status: 0, message: 'Not today' } });
  await tap('SUBMIT');
  await said('Not today');
  const bringBack = loseReply('/createUpdateJob', { goesDown: true });
  await tap('SUBMIT');
  await said('No connection. Please check your internet and try again.');
  expect(closed).not.toHaveBeenCalled();
  bringBack();
  await tap('SUBMIT');
  await expect.poll(() => closed.mock.calls).toEqual([['created']]);
  await said('Job post created successfully');
  expect(sent('createUpdateJob').at(-1)!.values).toMatchObject({
    id: '',
    site_id: '5',
    title: 'Dyer',
    workplace_type: 'Remote',
    employment_type: 'Internship',
    skills: 'PHP, Dyeing, Weaving',
    qualification: 'Any, Master of Arts - MA',
    experience: '1.5',
  });
  const made = jobs().jobs.filter(({ title }) => title === 'Dyer');
  expect(made).toMatchObject([{ place: { city: 'Ahmedabad' } }]);
});

test('a new job that has arrived without an answer is changed, not made twice', async () => {
  const { data } = await ask(jobDetails, { job_vacancy_id: '9' });
  const start = { ...draftOf(data, ''), id: '' };
  const { screen, tap } = await openPage(<JobForm title="" submitText="Submit" start={start} onSaved={() => {}} />);
  const title = screen.getByLabelText('Job Title *');
  await title.fill('Dier');
  const bringBack = loseReply('/createUpdateJob', { goesDown: true });
  await tap('SUBMIT');
  await said('No connection. Please check your internet and try again.');
  bringBack();
  await title.fill('Dyer');
  await screen.getByLabelText('Company name *').fill('Patel Handlooms');
  await tap('SUBMIT');
  await expect.poll(() => jobs().jobs.filter(({ title }) => title === 'Dyer')).toHaveLength(1);
  expect(jobs().jobs.filter(({ title }) => title === 'Dier')).toEqual([]);
  expect(sent('createUpdateJob').at(-1)!.values).toMatchObject({ company_name: 'Patel Handlooms' });
});

test('an edit returns what it doesn’t change or doesn’t know, once the picture is there', async () => {
  const { picture, ...before } = structuredClone(jobs().find(9)!);
  const { data } = await ask(jobDetails, { job_vacancy_id: '9' });
  const toBackend = globalThis.fetch;
  let send!: () => void;
  const slowPicture = new Promise<void>((resolve) => {
    send = resolve;
  });
  globalThis.fetch = async (input, init) => {
    if (input === data.image_fullurl) await slowPicture;
    return toBackend(input, init);
  };
  const { tap, closed } = await openPage(<UpdateJobPost job={data} siteId="" />);
  await tap('UPDATE NOW');
  await expect.poll(() => overlays.value).toHaveLength(1);
  expect(sent('createUpdateJob')).toEqual([]);
  send();
  await expect.poll(() => closed.mock.calls).toEqual([['updated']]);
  expect(jobs().find(9)).toEqual({ ...before, picture: expect.stringContaining('/files/') });
});

test('skills and degrees of another device stay, and those taken out here go', async () => {
  const { data } = await ask(jobDetails, { job_vacancy_id: '9' });
  const { tap } = await openPage(<UpdateJobPost job={data} />);
  const job = jobs().find(9)!;
  Object.assign(job, { skills: [...job.skills, 'Weaving'], degrees: `${job.degrees}, Any` });
  await tap('Remove: Printing');
  await tap('Remove: Diploma in Weaving');
  await tap('Add Education');
  await tap('Doctor of Law');
  rootStack.back();
  await tap('UPDATE NOW');
  await said('Job post updated successfully');
  expect(job).toMatchObject({ skills: ['Natural dyes', 'Weaving'], degrees: 'Any, Doctor of Law' });
});
