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

/** The back end said no. Its message is meant for the member; without one the general message is shown. */
export class Refused extends Failure {
  constructor(readonly reply: Answered) {
    super(textOf(reply.message));
    this.name = 'Refused';
  }
}

/** For a question that a tap leads to: what is refused now, as a post that has gone, still stands on view. */
export async function orRenew<T>(question: Promise<T>): Promise<T> {
  return question.catch((failure) => {
    if (failure instanceof Refused) doubtRefresh.raise();
    throw failure;
  });
}

/** Whether the back end refuses to tell of something: that is no longer there. */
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
 * Sends an operation and gives its reply, which is always a success: whatever else happens is a failure that
 * `failureText` has the words for. `act` and `useLoad` show them. A reply to a member who has left meanwhile
 * reaches nobody: the next one would find it wherever it was kept.
 *
 * A change whose reply got lost is looked for at the back end, as the operation tells in `again`. One that has arrived
 * gets the reply that was lost.
 */
export async function ask<K extends Keys, Reply extends Answered>(
  operation: Operation<K, Reply, Layer>,
  ...args: keyof Arguments<K> extends never ? [] : [Arguments<K>]
): Promise<Reply> {
  const { again } = operation;
  const send = () => sendOnce(operation, ...args);
  if (!again) return send();
  // What still runs when a session has ended would go out as nobody's.
  if (operation.token && !(await hasSession())) throw new RequestFailed('session');
  const given = (args[0] ?? {}) as Arguments<K>;
  try {
    return await sendChange(nameOf(operation, given), () => arrivalCheck(again, given), send);
  } catch (failure) {
    // Whoever was offered what the back end refuses has an old page before them.
    if (failure instanceof Refused && operation.token && !operation.isAutomatic) doubtRefresh.raise();
    throw failure;
  }
}

/** Another try of the same change has the same name. Without `of`, it is about all that it sends. */
function nameOf<K extends Keys>({ path, keys, about }: Operation<K, unknown, Layer>, args: Arguments<K>) {
  const sameEachTime = Object.entries(args).filter(([key]) => !keys[key]?.isPassing);
  // A phone names a photo anew each time that it is picked.
  const written = (value: unknown) =>
    path + JSON.stringify(value, (_, part) => (part instanceof File ? part.size : part));
  const values = written(sameEachTime);
  return { values, about: about ? written(about.map((key) => args[key])) : values };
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
  // What tells neither a result nor a reason says nothing of what became of the request.
  if (textOf(reply.status) === '' && textOf(reply.message) === '') throw new RequestFailed('reply');
  if (!succeeded(reply)) throw new Refused(reply);
  // What a change brings back is newer than whatever was asked for meanwhile.
  await operation.keep?.(reply, operation.again ? performance.now() : asked);
  return reply;
}

function isOlder<K extends Keys, Reply>(
  operation: Operation<K, Reply, Layer>,
): operation is Operation<K, Reply, 'older'> {
  return operation.layer === 'older';
}
