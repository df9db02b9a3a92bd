import { Failure } from '@/core/failures';
import { GivenUp } from '@/core/GivenUp';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { onForgetMember } from '@/core/memberValue';
import { Refresh } from '@/core/Refresh';
import { connectionType } from '@/platform/network';
import { withTimeout } from '@/platform/withTimeout';
import { lookFirst, type Way } from './again';
import { isLost, RequestFailed, transmit } from './transport';

/** Nothing tells whether a change was made: whoever tries again has to know that. */
export class MayHaveArrived extends Failure {
  constructor(cause?: unknown) {
    const text = 'Something went wrong, but this may have arrived. Sending it again may send it twice.';
    super(label('app_str_may_have_arrived', text), { cause });
    this.name = 'MayHaveArrived';
  }
}

/**
 * Raised when what is on view may be old: after a change that was refused or whose fate nobody knew, and after a long time
 * away. By then the back end can be asked again.
 */
export const doubtRefresh = new Refresh();
let inDoubtSince = Number.POSITIVE_INFINITY;

/** For every reply that comes. Only what was asked since the doubt began tells that the connection is back. */
export function heardBack(asked: number): void {
  if (asked < inDoubtSince) return;
  inDoubtSince = Number.POSITIVE_INFINITY;
  doubtRefresh.raise();
}

/** For whoever comes back after a long time: what is on view loads anew once there is a connection. */
export const renewViews = (): void => beInDoubt();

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

/** An earlier try has arrived, and the member has changed some words since: these would make a second one. */
export class HasArrivedBefore<Reply = unknown> extends Failure {
  /** `reply`: what the lost reply to the earlier try has told. */
  constructor(readonly reply: Reply) {
    const text = 'What you sent before has arrived after all. If you mean this as well, send it again.';
    super(label('app_str_arrived_after_all', text));
    this.name = 'HasArrivedBefore';
  }
}

interface Doubt<Reply> {
  values: string;
  way: Way<Reply>;
  since: number;
}
/** After so long nobody tries the same again: "Good morning" is another greeting the next day. */
const DOUBT_ENDS = 60 * 60_000;
/** The last change about each thing that may have been made, as long as nobody knows. */
let unsettled = new Map<string, Doubt<unknown>>();
// What still ends for the last member notes itself where the next one doesn't look.
onForgetMember(() => {
  unsettled = new Map();
});

/**
 * Sends a change, and finds out whether it was made if no answer tells. Where that can't be had either, the next try
 * looks first: another one `about` the same thing with the same `values` is the same change.
 */
export async function sendChange<Reply>(
  { about, values }: Record<'about' | 'values', string>,
  prepare: () => Promise<Way<Reply>>,
  send: () => Promise<Reply>,
): Promise<Reply> {
  const doubts = unsettled;
  const doubt = doubts.get(about) as Doubt<Reply> | undefined;
  const last = doubt && Date.now() - doubt.since < DOUBT_ENDS ? doubt : undefined;
  const isSame = last?.values === values;
  const way = isSame ? last!.way : await prepare();
  const before = last && way !== 'harmless' && (await lookFirst(() => look(last.way)));
  if (before) {
    doubts.delete(about);
    if (before === 'unclear') throw new MayHaveArrived();
    if (isSame) return before;
    throw new HasArrivedBefore(before);
  }
  // What can't leave the device hasn't arrived.
  if (way === 'unclear' && (await connectionType()) === 'none') throw new RequestFailed('network');
  try {
    const reply = await send();
    doubts.delete(about);
    return reply;
  } catch (failure) {
    // A session can end between a change and its reply, and its member tries again once they are back.
    if (!isLost(failure) && !(failure instanceof GivenUp)) throw failure;
    if (typeof way === 'function') doubts.set(about, { values, way, since: Date.now() });
    if (failure instanceof GivenUp) throw failure;
    // Who has waited for a reply in vain doesn't wait as long once more.
    const late = await withTimeout(8000, look(way)).catch(unlessLeft);
    if (late === undefined || late === 'unclear') beInDoubt();
    if (!late) throw failure;
    doubts.delete(about);
    if (late === 'unclear') throw new MayHaveArrived(failure);
    return late;
  }
}

/** Nothing where the change is harmless: it may be made again, but what is on view may be old. */
const look = async <Reply>(way: Way<Reply>) =>
  typeof way === 'function' ? way() : way === 'unclear' ? way : undefined;

function unlessLeft(reason: unknown): undefined {
  if (reason instanceof GivenUp) throw reason;
}
