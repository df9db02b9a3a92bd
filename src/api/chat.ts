import { serverAddress } from './API';
import { authorization } from './authorization';
import { fixed, keys } from './keys';
import { envelope, post } from './operation';
import { RequestFailed, readReply, transmit } from './transport';

export const getThreadListing = post('getThreadListing', keys({ page: fixed(1) }));
export const getThreadMessages = post('getThreadMessages', keys('thread_id'));

/** Sent outside both layers: it carries the login token and nothing else about the app. */
export async function sendEnquiryMessage(message: { thread_id: string; message: string }) {
  const answer = await transmit(`${serverAddress()}/api/sendEnquiryMessage`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: await authorization() },
    body: JSON.stringify(message),
  });
  if (!answer.response.ok) throw new RequestFailed('status');
  return readReply(answer, envelope);
}
