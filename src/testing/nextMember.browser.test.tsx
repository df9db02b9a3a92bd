import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { SearchPlaceGoglePlugin } from '@/components/places';
import { Pref } from '@/core/Pref';
import { SendJobApplication } from '@/features/jobs/apply/SendJobApplication';
import { ContactUsScreen } from '@/features/profile';
import { BecomeRepresentative } from '@/features/profile/BecomeRepresentative';
import { rootStack } from '@/navigation/PageStack';
import { chooseFile } from '@/platform/photos';
import { signInAs, startBackend } from './backend';
import { signInNext } from './nextMember';
import { showStack } from './showStack';

vi.mock(import('@/platform/photos'), { spy: true });
startBackend();

const write = () => page.getByRole('textbox').last().fill('Between us');
async function chooseResume(): Promise<void> {
  vi.mocked(chooseFile).mockResolvedValueOnce(new File(['…'], 'Between us.pdf'));
  await page.getByRole('button', { name: 'Upload Resume' }).click();
}

/** Returns all text on the screen, also that in fields. */
const onView = () =>
  [...document.querySelectorAll('input, textarea')].map((field) => (field as HTMLInputElement).value).join() +
  document.body.textContent;

test.each<[string, ReactNode, () => Promise<void>]>([
  ['a message to the club', <ContactUsScreen key="1" />, write],
  ['a request to represent the club', <BecomeRepresentative key="2" />, write],
  ['a place that was searched for', <SearchPlaceGoglePlugin key="3" />, write],
  [
    'a resume',
    <SendJobApplication isAsSeen={async () => true} key="4" job={{ id: '2', experience: '0' }} referenceBy="" />,
    chooseResume,
  ],
])('%s is there again the next time, but not for another member', async (_, form, fill) => {
  await signInAs(1);
  await Pref.setString(Pref.userData, '{"name":"Asha"}');
  await showStack();
  const open = async () => {
    rootStack.reset(<p>Below</p>);
    rootStack.open('page', form);
    await expect.element(page.getByRole('textbox').last()).toBeVisible();
  };
  await open();
  await fill();
  await expect.poll(onView).toContain('Between us');
  await open();
  await expect.poll(onView).toContain('Between us');
  await signInNext(2);
  await open();
  expect(onView()).not.toContain('Between us');
});
