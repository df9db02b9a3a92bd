/*
 * Tests enquiries and messages by calling the app's own request functions against a started
 * backend. Signing in as another member in the middle of a test shows the same conversation from
 * its other end. Thread ids are either taken from a reply or written as 500 plus the id of the
 * other member.
 */
import { expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { sendEnquiry } from '@/api/businesses';
import { getThreadListing, getThreadMessages, sendEnquiryMessage } from '@/api/chat';
import { getAdsDetailById, sendAdvertisementEnquiry } from '@/api/marketplace';
import { signInAs, startBackend } from '@/testing/backend';
import { membersSeed } from '../data/members';

const backend = startBackend();

test('an enquiry begins the thread that its ad leads to, and reaches the owner', async () => {
  const [ASHA, LAKSHMI] = [1, 5];
  const TABLE = 1;
  await signInAs(ASHA);
  const enquiry = { advertisement_id: TABLE, title: 'Teak dining table', message: 'Does it come apart?' };
  await ask(sendAdvertisementEnquiry, enquiry);
  // The thread id comes from the ad and isn't computed here, so the test also proves that the ad
  // leads to the thread which the enquiry began.
  const { thread_id } = (await ask(getAdsDetailById, { advertisement_id: TABLE })).data;
  const { data: thread } = await ask(getThreadMessages, { thread_id });
  expect(thread).toMatchObject({ name: 'Lakshmi Nair', messages: [{ message: 'Does it come apart?' }] });

  // From the owner's side the thread bears the sender's name, and the message counts as unread
  // because only the sender has opened it.
  await signInAs(LAKSHMI);
  const { data: threads } = await ask(getThreadListing);
  expect(threads[0]).toMatchObject({ name: 'Asha Patel', title: 'Teak dining table', unread_count: 1 });
});

test('a new enquiry opens a closed discussion again', async () => {
  const [ASHA, VIKRAM] = [1, 6];
  // This is a function, so the same message can be tried before and after the enquiry.
  const write = () => sendEnquiryMessage({ thread_id: 500 + ASHA, message: 'Are you there?' });
  await signInAs(VIKRAM);
  await expect(write()).rejects.toThrow('This enquiry is closed.');
  // Business 1 leads to Asha, so the enquiry falls into the very thread that was closed. It is the
  // only step between the refused message and the accepted one.
  await ask(sendEnquiry, { business_id: '1', message: 'Do you sell yarn, too?' });
  await write();
});

test('who was blocked can’t write to whoever has blocked them', async () => {
  const [ASHA, ROHAN] = [1, 2];
  await signInAs(ROHAN);
  // The block is put straight into Asha's list in the store. The list belongs to the member who
  // blocks and holds the ids of those blocked.
  backend().store.of(membersSeed).byId(ASHA)!.blocked.push(ROHAN);
  const refusal = 'This member takes no messages from you.';
  // Both ways to write are tried, as each handler makes its own check.
  await expect(sendEnquiryMessage({ thread_id: 500 + ASHA, message: 'Are you there?' })).rejects.toThrow(refusal);
  await expect(ask(sendEnquiry, { business_id: '1', message: 'Are you there?' })).rejects.toThrow(refusal);
});
