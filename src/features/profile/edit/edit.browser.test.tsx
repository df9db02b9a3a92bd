import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { doubtRefresh } from '@/api/sendChange';
import { MyApp, messages } from '@/core/MyApp';
import { username } from '@/core/member';
import { thisBusinessId } from '@/core/ownBusiness';
import { spoken } from '@/core/spoken';
import { rootStack } from '@/navigation/PageStack';
import { takePhoto } from '@/platform/photos';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { showStack } from '@/testing/showStack';
import { jobSeekersSeed } from '../../../../backend/areas/jobSeekers';
import { codesSeed } from '../../../../backend/data/codes';
import { membersSeed } from '../../../../backend/data/members';
import { UserEditProfile } from '..';

vi.mock(import('@/platform/photos'), { spy: true });
const backend = startBackend();
beforeEach(() => MyApp.hideMessage());

const said = (text: string) => expect.poll(() => messages.value.map((message) => message.text)).toContain(text);
const sentTo = (path: string) => backend().received.filter((request) => request.path.endsWith(path));

async function openEditor(member: number) {
  await signInAs(member);
  const closed = vi.fn();
  rootStack.reset(<p>profile</p>);
  rootStack.open('page', <UserEditProfile />, { callback: closed });
  const screen = await showStack();
  const button = (name: string | RegExp) => screen.getByRole('button', { name, exact: true });
  const field = (name: string) => screen.getByRole('textbox', { name, exact: true });
  await expect.element(button('Save')).toBeVisible();
  return { screen, button, field, closed };
}

test('a profile is saved once all is right, and everybody sees the new name', async () => {
  const { button, field, screen, closed } = await openEditor(1);
  await field('Full name *').fill(' ');
  await button('Save').click();
  await said('Please enter the name');
  await field('Full name *').fill('Asha P. ');
  await field('E-mail').fill('asha@example');
  await button('Save').click();
  await said('Please enter a valid e-mail address');
  await field('E-mail').fill('asha@example.com');
  await button('Blood Group: B+').click();
  await button('AB-').click();
  await field('Pincode').fill('3800');
  await button('Save').click();
  await said('Please enter a pincode of 6 digits');
  expect(sentTo('saveprofile')).toEqual([]);

  rootStack.back();
  await screen.getByRole('button', { name: 'Cancel' }).click();
  await field('Pincode').fill('380001');
  await button('Ahmedabad').click();
  backend().trouble('getprofile', { status: 500 });
  await button('Save').click();
  await said('Something went wrong. Please try again.');
  expect(sentTo('saveprofile')).toEqual([]);
  // Saved on another phone meanwhile.
  Object.assign(backend().store.of(membersSeed).byId(1)!, { interest: 'Chess', district: 'Udaipur' });
  await button('Save').click();
  const place = { pincode: '380001', district: 'Ahmedabad' };
  const saved = expect.objectContaining({
    name: 'Asha P.',
    blood_group: 'AB-',
    gender: 2,
    interest: 'Chess',
    ...place,
  });
  await expect.poll(() => closed.mock.calls).toEqual([[saved]]);
  expect(spoken.value.text).toBe('Your profile has been saved.');
  expect(username.value).toBe('Asha P.');
});

test('a code is asked for only by the save that the number started', async () => {
  const { button, field, screen, closed } = await openEditor(7);
  await field('Phone number').fill('98765');
  await button('Verify Number').click();
  await said('Please enter a valid mobile number');
  // This number belongs to Rohan.
  await field('Phone number').fill('9876543211');
  await button('Verify Number').click();
  await said('This number belongs to another member.');
  await field('Phone number').fill('9811122233');
  await button('Verify Number').click();

  const sheet = screen.getByRole('dialog');
  await sheet.getByRole('textbox').fill('000000');
  await sheet.getByRole('button').click();
  await said('This code is wrong. Please check the text message.');
  // The code works only once, so the app must not send it again.
  await sheet.getByRole('textbox').fill(backend().store.of(codesSeed).sentTo('9811122233'));
  loseReply('/verifyUserPhone');
  await sheet.getByRole('button').click();
  await expect.element(field('Phone number')).toHaveValue('+91-9811122233');
  await expect.element(button('Verify Number')).not.toBeInTheDocument();

  // There is nothing to save, but the page below still has to hear of the number.
  expect(rootStack.back()).toBe(true);
  expect(closed).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ phone: '9811122233', is_verified_phone: '1' }),
  );
});

test('a new number is saved with the rest, also before it is proven', async () => {
  const { button, field, closed } = await openEditor(7);
  await field('Phone number').fill('98111');
  await button('Save').click();
  await said('Please enter a valid mobile number');
  await field('Phone number').fill('9811122233');
  // Enter presses the first submit button of a form. The one beside the number must not be such a button.
  await userEvent.keyboard('{Enter}');
  await button('Save').click();
  const saved = expect.objectContaining({ phone: '9811122233', is_verified_phone: '0' });
  await expect.poll(() => closed.mock.calls).toEqual([[saved]]);
  expect(sentTo('verifyUserPhone')).toEqual([]);
});

test('the profile waits until the job details have been accepted, and places go by their location', async () => {
  const { button, field, closed } = await openEditor(2);
  await button('Remove: Surat, Surat, Gujarat').click();
  await button('Add Skill').click();
  await field('Add Skill').fill('Looms [hand]');
  await button('Add').click();
  backend().trouble('saveUpdateLookingforJob', { body: { status: 0, message: 'Too many skills' } });
  await button('Update job details').click();
  await said('Too many skills');
  expect(sentTo('saveprofile')).toEqual([]);

  // The details are still there, and are saved with the profile. What another phone has saved meanwhile stays.
  const rohan = backend()
    .store.of(jobSeekersSeed)
    .find(({ member }) => member === 2)!;
  Object.assign(rohan, { experience: '9', skills: [...rohan.skills, 'PHP'], locations: [...rohan.locations, 4] });
  await button('Save').click();
  await said('Job details updated successfully');
  expect(closed).toHaveBeenCalledOnce();
  expect(sentTo('saveUpdateLookingforJob').at(-1)!.values).toMatchObject({
    locations: ['1', '4'],
    experience: '9',
    qualification: 'Bachelor of Commerce - BCom, Diploma in Weaving',
    skills: 'Weaving, Plant dyes, Selling, PHP, Looms hand',
  });
});

test('the first job details can be changed and saved again, though nobody heard that they have been saved', async () => {
  backend().store.of(membersSeed).byId(6)!.looking_for_job = 1;
  const { button, screen, closed } = await openEditor(6);
  const addSkill = async (name: string) => {
    await button('Add Skill').click();
    await button(name).click();
  };
  await addSkill('JAVA');
  await button('Add Location').click();
  await screen.getByPlaceholder('Enter pincode here').fill('380009');
  await button(/^Navrangpura/).click();
  await button('Add Education').click();
  await button('Any').click();
  rootStack.back();
  await screen.getByLabelText('Workplace Type Preference').selectOptions('Remote');
  await screen.getByLabelText('Employment Type Preference').selectOptions('Part Time');

  const bringBack = loseReply('/saveUpdateLookingforJob', { goesDown: true });
  await button('Update job details').click();
  await said('No connection. Please check your internet and try again.');
  // The second tap removes "JAVA" again. It must not stay, though the app doesn't know that it is stored.
  await addSkill('JAVA');
  await addSkill('PHP');
  bringBack();
  await button('Update job details').click();
  await said('Job details updated successfully');
  expect(closed).toHaveBeenCalledOnce();
  const offers = backend()
    .store.of(jobSeekersSeed)
    .filter(({ member }) => member === 6);
  expect(offers).toMatchObject([{ skills: ['PHP'], locations: [4] }]);
});

test('a lost save leaves what was typed, and the rest follows what the back end has', async () => {
  const { button, field, closed } = await openEditor(2);
  const rohan = backend().store.of(membersSeed).byId(2)!;
  await field('Full name *').fill('Rohan M.');
  backend().trouble('saveprofile', { status: 500 });
  await button('Save').click();
  await said('Something went wrong. Please try again.');
  rohan.blood_group = 'AB-';
  doubtRefresh.raise();
  await expect.element(button('Blood Group: AB-')).toBeVisible();
  await expect.element(field('Full name *')).toHaveValue('Rohan M.');
  loseReply('/saveprofile');
  await button('Save').click();
  await said('No connection. Please check your internet and try again.');
  // The changes have arrived, so going back loses nothing, and there is no question.
  await expect.poll(() => rootStack.back() && closed.mock.calls.length).toBe(1);
  expect(rohan).toMatchObject({ name: 'Rohan M.', blood_group: 'AB-' });
});

test('who tries “Hiring” and thinks better of it is still looking for jobs', async () => {
  thisBusinessId.set('1');
  const { screen } = await openEditor(1);
  const turn = (name: string) => screen.getByRole('switch', { name }).click();
  await turn('Looking for jobs');
  await turn('Hiring for job');
  await expect.element(screen.getByRole('switch', { name: 'Looking for jobs' })).not.toBeInTheDocument();
  await turn('Hiring for job');
  await expect.element(screen.getByRole('switch', { name: 'Looking for jobs' })).toBeChecked();
});

test('whoever posts a job from their profile goes on to the jobs', async () => {
  backend().store.of(membersSeed).byId(1)!.is_hiring = 1;
  const { button, screen } = await openEditor(1);
  const leaveForm = async (result?: 'created') => {
    await button('Create Job').click();
    rootStack.close(rootStack.top!.id, result);
  };
  await leaveForm();
  await expect.element(button('Save')).toBeVisible();
  await leaveForm('created');
  await expect.element(screen.getByRole('heading', { name: 'Job List' })).toBeVisible();
  rootStack.back();
  await expect.element(screen.getByText('profile')).toBeVisible();
});

test('a new picture is saved at once, and whoever goes back then has told the page below', async () => {
  const photo = new File([await (await fetch('/files/portrait/Asha.svg')).blob()], 'asha.png', { type: 'image/png' });
  vi.mocked(takePhoto).mockResolvedValueOnce(photo);
  const { button, closed } = await openEditor(1);
  await button('Choose a picture').click();
  // Waits until the new picture shows: going back before that gives up waiting for the upload.
  await expect.poll(() => document.querySelector('img[src*="person/Asha"]')).toBeNull();
  rootStack.back();
  await expect
    .poll(() => closed.mock.calls)
    .toEqual([[expect.objectContaining({ profile_url: expect.stringContaining('asha.png') })]]);
});
