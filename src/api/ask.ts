import { Failure } from '@/core/failures';
import { textOf } from '@/core/record';
import { API } from './API';
import { Apis } from './Apis';
import type { Arguments, Keys } from './keys';
import { type Layer, type Operation, succeeded } from './operation';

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

/**
 * Sends an operation and gives its reply, which is always a success: whatever else happens is a failure that
 * `failureText` has the words for. `act` and `useLoad` show them.
 */
export async function ask<K extends Keys, Reply extends Answered>(
  operation: Operation<K, Reply, Layer>,
  ...args: keyof Arguments<K> extends never ? [] : [Arguments<K>]
): Promise<Reply> {
  const reply = isOlder(operation)
    ? await API.send(operation, ...args)
    : await Apis.getApiClient().send(operation as Operation<K, Reply>, ...args);
  if (!succeeded(reply)) throw new Refused(reply);
  return reply;
}

function isOlder<K extends Keys, Reply>(
  operation: Operation<K, Reply, Layer>,
): operation is Operation<K, Reply, 'older'> {
  return operation.layer === 'older';
}
