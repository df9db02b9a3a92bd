import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { MyApp, messages } from '@/core/MyApp';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { chooseFile } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { button } from '@/testing/openPage';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { jobsSeed, makeApplication } from '../../../backend/data/jobs';
import { EmployerDashboardScreen, JobDetailsScreenNew, JobListing } from '.';
import { UserAppliedJobsListing } from './lists/UserAppliedJobsListing';

vi.mock('@/platform/photos', async (original) => ({ ...(await original<object>()), chooseFile: vi.fn() }));

const ASHA = 1;
const ROHAN = 2;

const backend = startBackend();
const told = () => expect.poll(() => messages.value.map(({ text }) => text).join());
const received = (wanted: string) =>
  backend()
    .received.filter(({ operation }) => operation === wanted)
    .map(({ values }) => values);

async function signIn(member: number, businessId: string): Promise<void> {
  forgetMember();
  MyApp.hideMessage();
  await signInAs(member);
  await Pref.setString(Pref.businessId, businessId);
}

beforeEach(async () => {
  // The app stores "null" for a member without a business.
  await signIn(ROHAN, 'null');
  await Pref.setString(Pref.userData, JSON.stringify({ name: 'Rohan Mehta', email: 'r@my-shop.in', phone: '98765' }));
  rootStack.reset(<p>Home</p>);
  await showStack();
});

test('an application is sent once all is right, and leads back to where the job was opened', async () => {
  rootStack.open('page', <JobDetailsScreenNew jobId="2" referenceBy="7" />);
  await expect.element(button('Apply for job')).toBeVisible();
  backend().store.of(jobsSeed).find(2)!.title = 'Cleaner';
  await button('Apply for job').click();
  await told().toContain('This job has changed.');
  await expect.element(page.getByRole('heading', { name: 'Cleaner' })).toBeVisible();
  await button('Apply for job').click();
  const apply = page.getByRole('button', { name: 'Apply for job' }).last();
  await expect.element(page.getByText('Minimum Experience Needed: 2 years')).toBeVisible();
  await page.getByLabelText('Your Experience(in years)').fill('1.5');
  await apply.click();
  await told().toContain('Please enter valid mobile number');
  await page.getByLabelText('Mobile Number *').fill('+919876543211');

  const choose = async (name: string, size: number) => {
    vi.mocked(chooseFile).mockResolvedValue(new File([new Uint8Array(size)], name));
    await button('Upload Resume').click();
  };
  await choose('short.pdf', 10);
  await expect.element(page.getByText('short.pdf')).toBeVisible();
  await choose('long.pdf', 2_048_001);
  await expect.element(page.getByText('Choose File')).toBeVisible();
  await apply.click();
  await told().toContain('Resume is mandatory');
  expect(received('applyJob')).toEqual([]);

  await choose('resume.docx', 10);
  await apply.click();
  await told().toContain('This job asks for 2 years of experience.');
  await expect.element(page.getByText('resume.docx')).toBeVisible();
  await page.getByLabelText('Your Experience(in years)').fill('3');
  // The app must not send the application again: a second one would be refused.
  loseReply('/applyJob');
  await apply.click();
  await told().toContain('Thank you for contacting us!');
  await expect.element(page.getByText('Home')).toBeVisible();
  expect(received('applyJob').map(({ experience }) => experience)).toEqual(['1.5', '3']);
  expect(received('applyJob').at(-1)).toMatchObject({
    job_vacancy_id: '2',
    email: 'r@my-shop.in',
    mobile_no: '+919876543211',
    reference_by: '7',
  });
});

test('who has a business is told why they can’t apply', async () => {
  await signIn(ROHAN, '31');
  rootStack.open('page', <JobDetailsScreenNew jobId="2" />);
  await button('Apply for job').click();
  await told().toContain("You can't apply for this job");
});

test('an application is withdrawn once that is accepted, and not after a decision', async () => {
  rootStack.open('page', <JobDetailsScreenNew jobId="4" />);
  backend().trouble('cancelJobApply', { body: { status: 0, message: 'Not today.' } });
  await button('Withdraw Application').click();
  await button('OK').click();
  await told().toContain('Not today.');
  backend().trouble('JobDetails', { status: 500 });
  await button('Withdraw Application').click();
  await button('OK').click();
  await told().toContain('Your application has been withdrawn.');
  await expect.element(button('Apply for job')).toBeVisible();

  backend()
    .store.of(jobsSeed)
    .find(4)!
    .applications.push(makeApplication({ member: ROHAN }));
  rootStack.open('page', <JobDetailsScreenNew jobId="4" />);
  // The app must not withdraw the application again: that would be refused.
  loseReply('/cancelJobApply');
  await button('Withdraw Application').click();
  await button('OK').click();
  await expect.element(button('Apply for job')).toBeVisible();

  // Shortlisted first, then rejected.
  rootStack.open('page', <JobDetailsScreenNew jobId="7" />);
  await expect.element(page.getByText('your profile is rejected')).toBeVisible();
  expect(button('Withdraw Application').query()).toBeNull();
  expect(page.getByText('your profile is shortlisted').query()).toBeNull();
});

test('a job goes from the list of who posted it once its deletion is accepted', async () => {
  await signIn(ASHA, '1');
  rootStack.open('page', <JobListing siteId="" hasBusiness />);
  const remove = async (title: string) => {
    await button(`Delete: ${title}`).click();
    await button('Delete').click();
  };
  backend().trouble('deleteJob', { body: { status: 0, message: 'Not today' } });
  await remove('Weaver for silk sarees');
  await told().toContain('Not today');
  loseReply('/deleteJob');
  await remove('Block printer');
  await told().toContain('Success!');
  await expect.element(button('Delete: Block printer')).not.toBeInTheDocument();
  await expect.element(button('Delete: Weaver for silk sarees')).toBeVisible();
});

test('only who posted a job gets its applicants and can delete it, and a new one stands in the list at once', async () => {
  await signIn(ASHA, '1');
  rootStack.open('page', <JobListing siteId="" hasBusiness />);
  const own = () =>
    page
      .getByRole('button', { name: /^Delete: / })
      .elements()
      .map((one) => one.getAttribute('aria-label'));
  await expect.poll(own).toEqual(['Delete: Weaver for silk sarees', 'Delete: Block printer']);
  expect(button('View Applicants').elements()).toHaveLength(2);

  await button('New job').click();
  await expect.element(page.getByLabelText('Job Title *')).toBeVisible();
  backend().store.of(jobsSeed).add({ poster: ASHA, title: 'Dyer', company: 'Patel Handlooms' });
  rootStack.close(rootStack.top!.id, 'created');
  await expect.element(button('Delete: Dyer')).toBeVisible();
});

test('whoever posted a job gets from its page to the applicants, and to their profiles', async () => {
  await signIn(ASHA, '1');
  rootStack.open('page', <JobDetailsScreenNew jobId="1" />);
  await button('View Applicants').click();
  await button('Rohan Mehta').click();
  await expect.poll(() => received('getVisitorProfile')).toMatchObject([{ user_id: String(ROHAN) }]);
});

test('an edit starts from what the back end has, not from the page on view', async () => {
  await signIn(ASHA, '1');
  rootStack.open('page', <JobDetailsScreenNew jobId="9" />);
  await expect.element(page.getByRole('heading', { name: 'Block printer' })).toBeVisible();
  backend().store.of(jobsSeed).find(9)!.title = 'Printer of blocks';
  await button('Edit').click();
  await expect.element(page.getByLabelText('Job Title *')).toHaveValue('Printer of blocks');
});

test('a search asks for the words that stand in the field, in the group that it was opened from', async () => {
  rootStack.open('page', <JobListing siteId="5" hasBusiness={false} />);
  await button('Search').click();
  await page.getByPlaceholder('Search here').fill('weaver');
  await page.getByPlaceholder('Search here').fill('printer');
  const searches = () => received('jobList').filter(({ title }) => title !== '');
  await expect.poll(searches).toEqual([expect.objectContaining({ title: 'printer', page: 1, site_id: '5' })]);
});

test('lists of jobs, applications and applicants go on until nothing is left', async () => {
  await signIn(ASHA, '1');
  for (const job of backend().store.of(jobsSeed).jobs) job.applications.push(makeApplication({ member: ASHA }));
  for (const [list, operation] of [
    [<JobListing key="all" siteId="" hasBusiness />, 'jobList'],
    [<UserAppliedJobsListing key="applied" siteId="" />, 'jobApplyList'],
    [<EmployerDashboardScreen key="applicants" jobId="1" />, 'getJobAppliedUsersByJobVacancyId'],
  ] as const) {
    rootStack.reset(list);
    const askedBelow = () => {
      page.getByRole('article').elements().at(-1)?.scrollIntoView();
      return received(operation).map((question) => question.page);
    };
    await expect.poll(askedBelow).toEqual([1, 2, 3]);
  }
});
