import { Failure } from '@/core/failures';
import { forThisMember } from '@/core/memberValue';
import { textOf } from '@/core/record';
import { API } from './API';
import { Apis } from './Apis';
import { arrivalCheck } from './again';
import { hasSession } from './authorization';
import type { Arguments, Keys } from './keys';
import { type Layer, type Operation, succeeded } from './operation';
import { doubtRefresh, heardBack, sendChange } from './sendChange';
import { RequestFailed } from './transport';

interface Answered {
  status?: unknown;
  message?: unknown;
}

/** The back end has refused a request. Its message is meant for the member; without one they read a general text. */
export class Refused extends Failure {
  constructor(readonly reply: Answered) {
    super(textOf(reply.message));
    this.name = 'Refused';
  }
}

/**
 * Passes on the answer to a question that follows a tap. If it's refused, what is on view loads anew: it still shows
 * something that is gone, as a deleted post.
 */
export async function orRenew<T>(question: Promise<T>): Promise<T> {
  return question.catch((failure) => {
    if (failure instanceof Refused) doubtRefresh.raise();
    throw failure;
  });
}

/**
 * Sends what a dialog is for. If the back end refuses it, calls `close`: what the dialog says no longer holds, as when
 * somebody else has decided meanwhile.
 */
export async function closeIfRefused<T>(request: Promise<T>, close: () => void): Promise<T> {
  return request.catch((failure) => {
    if (failure instanceof Refused) close();
    throw failure;
  });
}

/** Whether something is gone: the back end then refuses the question about it. */
export async function isGone(question: Promise<unknown>): Promise<boolean> {
  try {
    await question;
    return false;
  } catch (failure) {
    if (failure instanceof Refused) return true;
    throw failure;
  }
}

/**
 * Sends an operation and returns its reply, which is always a success. Throws for anything else: `act` and `useLoad`
 * tell the member, in the words of `failureText`. Throws `GivenUp` if the member signs out meanwhile, so that nothing
 * of theirs is stored for the next one.
 *
 * If the reply to a change gets lost, asks the back end whether the change was made, as `again` of the operation says.
 * If so, returns what the lost reply would have brought.
 */
export async function ask<K extends Keys, Reply extends Answered>(
  operation: Operation<K, Reply, Layer>,
  ...args: keyof Arguments<K> extends never ? [] : [Arguments<K>]
): Promise<Reply> {
  const { again } = operation;
  const send = () => sendOnce(operation, ...args);
  if (!again) return send();
  // Without a session, the change would be sent in nobody's name.
  if (operation.token && !(await hasSession())) throw new RequestFailed('session');
  const given = (args[0] ?? {}) as Arguments<K>;
  try {
    return await sendChange(nameOf(operation, given), () => arrivalCheck(again, given), send);
  } catch (failure) {
    // The member was offered something that the back end refuses, so what is on view is old.
    if (failure instanceof Refused && operation.token && !operation.isAutomatic) doubtRefresh.raise();
    throw failure;
  }
}

/**
 * Names a change, to compare it with others. An operation without `about` can make many things: what an earlier try was
 * about is only known if its values are the same.
 */
function nameOf<K extends Keys>({ path, keys, about }: Operation<K, unknown, Layer>, args: Arguments<K>) {
  const sameEachTime = Object.entries(args).filter(([key]) => !keys[key]?.isPassing);
  // Files are compared by their size: a phone gives a photo a new name each time that it is picked.
  const written = (value: unknown) =>
    path + JSON.stringify(value, (_, part) => (part instanceof File ? part.size : part));
  const values = written(sameEachTime);
  const thing = about && written(about.map((key) => args[key]));
  return { kind: thing ?? path, about: thing ?? values, values };
}

async function sendOnce<K extends Keys, Reply extends Answered>(
  operation: Operation<K, Reply, Layer>,
  ...args: keyof Arguments<K> extends never ? [] : [Arguments<K>]
): Promise<Reply> {
  const asked = performance.now();
  const stop = new AbortController();
  const stoppable = { ...operation, stop };
  const sent = isOlder(stoppable)
    ? API.send(stoppable, ...args)
    : Apis.getApiClient().send(stoppable as Operation<K, Reply>, ...args);
  const reply = await (operation.token ? forThisMember(sent, stop) : sent);
  heardBack(asked);
  // With neither a status nor a message, the reply doesn't tell what has become of the request.
  if (textOf(reply.status) === '' && textOf(reply.message) === '') throw new RequestFailed('reply');
  if (!succeeded(reply)) throw new Refused(reply);
  // The reply to a change is newer than any other that was asked for before it came.
  await operation.keep?.(reply, operation.again ? performance.now() : asked);
  return reply;
}

function isOlder<K extends Keys, Reply>(
  operation: Operation<K, Reply, Layer>,
): operation is Operation<K, Reply, 'older'> {
  return operation.layer === 'older';
}
