/*
 * Lets members join a group, leave it or take back a request to join. Three endpoints share one
 * handler, because the group's own settings, not the endpoint, decide whether a code or a document
 * is needed. `obstacle` has to find nothing before `join` changes anything.
 */
import { type Handlers, type Received, refuse, said } from '../call';
import { type Group, isAmong } from '../data/groups';
import { uploadsSeed } from '../files';
import type { OwnText } from '../texts';
import { same, text } from '../values';
import { onGroup } from './groups';

/** Returns why the member who asks can't join a group, or false if they can. */
function obstacle({ member, values, files }: Received, group: Group): OwnText | false {
  // The first obstacle found is the one that is told. Members and those who have asked come first,
  // so nobody gets on a group's list twice.
  if (isAmong(group.members, member!)) return 'You are a member already.';
  if (isAmong(group.requests, member!)) return 'You have asked already.';
  if (group.visibility === 'Private' && !group.takesRequests) return 'Only its creator adds members to this group.';
  if (group.members.length >= group.seats) return 'This group is full.';
  if (group.wantsCode && !same(group.code, values.security_code)) return 'This code is wrong.';
  // False either if no document is wanted or if one was sent.
  return group.wantsDocument && !files.user_document && 'Please add a document.';
}

function join(group: Group, received: Received) {
  const { store, member, values, files } = received;
  // Checked before the document is kept, so a refused newcomer leaves no file behind.
  const problem = obstacle(received, group);
  if (problem) return refuse(problem);
  const [document] = files.user_document ?? [];
  const newcomer = {
    member: member!.id,
    since: new Date().toISOString(),
    answer: text(values.dynamic_field_value),
    document: document && store.of(uploadsSeed).keep(document),
  };
  // Private groups put the newcomer among the requests, all others straight among the members.
  // Both lists hold entries of the same shape, so a request can become a membership later.
  if (group.visibility === 'Private') {
    group.requests.push(newcomer);
    return said('Your request has been sent.');
  }
  group.members.push(newcomer);
  return said(`Welcome to ${group.name}!`);
}

function leave(list: 'members' | 'requests', { member }: Received, group: Group) {
  // Catches a page that is out of date, for example when a request was accepted before its sender
  // withdrew it.
  if (!isAmong(group[list], member!)) return refuse('This has changed meanwhile. Please look again.');
  if (group.creator === member!.id) return refuse('You can’t leave a group that you manage.');
  group[list] = group[list].filter((one) => one.member !== member!.id);
  return said(list === 'members' ? `You have left ${group.name}.` : 'Your request has been withdrawn.');
}

const joinOrLeave = onGroup((group, received) => {
  if (received.values.type === 'join') return join(group, received);
  // Whatever is neither 'join' nor 'exit' withdraws the request.
  return leave(received.values.type === 'exit' ? 'members' : 'requests', received, group);
});

export const handlers: Handlers = {
  joinOrLeaveSite: joinOrLeave,
  joinOrLeaveSiteWithCode: joinOrLeave,
  joinOrLeaveSiteWithCodeDocument: joinOrLeave,
};
