import { Failure } from '@/core/failures';
import { GivenUp } from '@/core/GivenUp';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { onForgetMember } from '@/core/memberValue';
import { Refresh } from '@/core/Refresh';
import { connectionType } from '@/platform/network';
import { isLost, RequestFailed, transmit } from './transport';

/** Looks for a change at the back end: the reply that it would have had, or null while it isn't there. */
type Look<Reply> = () => Promise<Reply | null>;
/** How to go on where the reply to a change got lost. */
export type Way<Reply> = Look<Reply> | 'harmless' | 'unclear';

/** Only the reply may have got lost, and nothing tells: whoever tries again has to know that. */
export class MayHaveArrived extends Failure {
  constructor(cause: unknown) {
    const text = 'No answer has come. This may have arrived all the same: sending it again may send it twice.';
    super(label('app_str_may_have_arrived', text), { cause });
    this.name = 'MayHaveArrived';
  }
}

/** Raised once the back end can be asked again after a change whose fate nobody knows: what is on view may be old. */
export const doubtRefresh = new Refresh();
let inDoubtSince = Number.POSITIVE_INFINITY;

/** For every reply that comes. Only what was asked since the doubt began tells that the connection is back. */
export function heardBack(asked: number): void {
  if (asked < inDoubtSince) return;
  inDoubtSince = Number.POSITIVE_INFINITY;
  doubtRefresh.raise();
}

/** Any answer will do. Until one comes it is tried again, unless the reply to something else is quicker. */
function beInDoubt(since = performance.now()): void {
  inDoubtSince = since;
  const tryAgain = () => inDoubtSince === since && beInDoubt(since);
  transmit(globals.base_url, { method: 'HEAD', mode: 'no-cors' }).then(
    () => heardBack(since),
    () => setTimeout(tryAgain, BETWEEN_TRIES),
  );
}
const BETWEEN_TRIES = 5000;

/** A member may have changed some words before they tried again: that would be a second one. */
export class HasArrivedBefore extends Failure {
  constructor() {
    const text = 'What you sent before has arrived after all. Send this as well only if you mean a second one.';
    super(label('app_str_arrived_after_all', text));
    this.name = 'HasArrivedBefore';
  }
}

/** The last change of each kind whose reply got lost, as long as nobody knows whether it has arrived. */
let unsettled = new Map<string, { name: string; way: Way<unknown> }>();
// What still ends for the last member notes itself where the next one doesn't look.
onForgetMember(() => {
  unsettled = new Map();
});

/**
 * Sends a change, and finds out whether it has arrived if its reply gets lost. Where that can't be had either, the
 * next try looks first: with the same name it is the same change, and with the same `kind` it may be meant as such.
 * `prepare` gives the way to look, and may ask what is there already.
 */
export async function settled<Reply>(
  name: string,
  prepare: () => Promise<Way<Reply>>,
  send: () => Promise<Reply>,
  kind = name,
): Promise<Reply> {
  const ours = unsettled;
  const settle = (reply: Reply): Reply => {
    ours.delete(kind);
    return reply;
  };
  const last = ours.get(kind) as { name: string; way: Way<Reply> } | undefined;
  const isSame = last?.name === name;
  const way = isSame ? last!.way : await prepare();
  const found = way !== 'harmless' && typeof last?.way === 'function' && (await last.way());
  if (found) {
    settle(found);
    if (isSame) return found;
    throw new HasArrivedBefore();
  }
  // What can't leave the device hasn't arrived.
  if (way === 'unclear' && !isSame && (await connectionType()) === 'none') throw new RequestFailed('network');
  try {
    return settle(await send());
  } catch (failure) {
    // A session can end between a change and its reply, and its member tries again once they are back.
    const isLeft = failure instanceof GivenUp;
    if (!isLost(failure) && !isLeft) throw failure;
    if (way !== 'harmless') ours.set(kind, { name, way });
    if (isLeft) throw failure;
    if (typeof way === 'function') {
      const late = await Promise.race([way(), tooLong()]).catch(inDoubt);
      if (late) return settle(late);
    } else beInDoubt();
    throw way === 'unclear' ? new MayHaveArrived(failure) : failure;
  }
}

/** Who has waited for a reply in vain doesn't wait as long once more: the next try looks anyway. */
const tooLong = () => new Promise<never>((_, reject) => setTimeout(reject, 8000));

function inDoubt(reason: unknown): null {
  if (reason instanceof GivenUp) throw reason;
  beInDoubt();
  return null;
}
