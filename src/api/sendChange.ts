import { Failure } from '@/core/failures';
import { GivenUp } from '@/core/GivenUp';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { overlays } from '@/core/MyApp';
import { onForgetMember } from '@/core/memberValue';
import { Refresh } from '@/core/Refresh';
import { connectionType } from '@/platform/network';
import { withTimeout } from '@/platform/withTimeout';
import { lookFirst, type Way } from './again';
import { isLost, RequestFailed, transmit } from './transport';

/** Thrown if nothing tells whether a change was made. Warns the member that another try may send it twice. */
export class MayHaveArrived extends Failure {
  constructor(cause?: unknown) {
    const text = 'Something went wrong, but this may have arrived. Sending it again may send it twice.';
    super(label('app_str_may_have_arrived', text), { cause });
    this.name = 'MayHaveArrived';
  }
}

/**
 * Raised when what is on view may be old and the back end can be reached: after a change that was refused or may have
 * arrived, and after a long time in the background.
 */
export const doubtRefresh = new Refresh();
let inDoubtSince = Number.POSITIVE_INFINITY;

/** Called for every reply. One that was asked for after a loss shows that the connection is back. */
export function heardBack(asked: number): void {
  if (asked < inDoubtSince) return;
  inDoubtSince = Number.POSITIVE_INFINITY;
  doubtRefresh.raise();
}

/** Has everything on view load anew once there is a connection. Called after a long time in the background. */
export const renewViews = (): void => beInDoubt();

/** Asks the back end until it answers anything, then raises `doubtRefresh`. Stops if another reply is quicker. */
function beInDoubt(since = performance.now()): void {
  inDoubtSince = since;
  const tryAgain = () => inDoubtSince === since && beInDoubt(since);
  transmit(globals.base_url, { method: 'HEAD', mode: 'no-cors' }).then(
    () => heardBack(since),
    () => setTimeout(tryAgain, BETWEEN_TRIES),
  );
}
const BETWEEN_TRIES = 5000;

/**
 * Thrown if an earlier try has arrived, and the member has changed some words since. Sent now, the new words would be
 * stored beside the old ones, as a second post for example.
 */
export class HasArrivedBefore<Reply = unknown> extends Failure {
  /** `reply` is what the lost reply to the earlier try would have brought. */
  constructor(readonly reply: Reply) {
    const text = 'What you sent before has arrived after all. If you mean this as well, send it again.';
    super(label('app_str_arrived_after_all', text));
    this.name = 'HasArrivedBefore';
  }
}

/** When the last change of each kind seemed to fail, though it may have been made. */
const unsettled = new Map<string, number>();
/**
 * Whether a change since then (as `performance.now()` told it) may have been made although it seemed to fail, and no
 * later one has settled that. Only those count for which the member has waited.
 */
export const isUnsettledSince = (start: number): boolean => [...unsettled.values()].some((lost) => lost >= start);

interface Doubt<Reply> {
  values: string;
  way: Way<Reply>;
  since: number;
}
/** Milliseconds until the same words count as a new change: "Good morning" is another greeting the next day. */
const DOUBT_ENDS = 60 * 60_000;
/** The last change about each thing whose reply got lost, until it is known whether the change was made. */
let allDoubts = new Map<string, Doubt<unknown>>();
// Replaced, not emptied: changes of the last member that end later still write into their old map.
onForgetMember(() => {
  allDoubts = new Map();
});

interface Name {
  /** The same for all changes of which a later one settles what an earlier one has left open. */
  kind: string;
  /** The same for all changes about the same thing. */
  about: string;
  /** The same for each try of the same change. */
  values: string;
}

/**
 * Sends a change. If its reply gets lost, asks the back end whether the change was made. If that fails too, the next
 * try with the same `about` asks first.
 */
export async function sendChange<Reply>(
  { kind, about, values }: Name,
  prepare: () => Promise<Way<Reply>>,
  send: () => Promise<Reply>,
): Promise<Reply> {
  const doubts = allDoubts;
  const doubt = doubts.get(about) as Doubt<Reply> | undefined;
  const last = doubt && Date.now() - doubt.since < DOUBT_ENDS ? doubt : undefined;
  const isSame = last?.values === values;
  const way = isSame ? last!.way : await prepare();
  const before = last && way !== 'harmless' && (await lookFirst(() => look(last.way)));
  if (last && before !== 'unclear' && way !== 'harmless') unsettled.delete(kind);
  if (before) {
    doubts.delete(about);
    if (before === 'unclear') throw new MayHaveArrived();
    if (isSame) return before;
    throw new HasArrivedBefore(before);
  }
  // Without a connection nothing is sent, so there is no need to warn that it may have arrived.
  const isSent = (await connectionType()) !== 'none';
  if (way === 'unclear' && !isSent) throw new RequestFailed('network');
  const isAwaited = overlays.value.length > 0;
  try {
    const reply = await send();
    doubts.delete(about);
    unsettled.delete(kind);
    return reply;
  } catch (failure) {
    // `GivenUp`: the session has ended before the reply came. The member may try again once they are back.
    if (!isLost(failure) && !(failure instanceof GivenUp)) throw failure;
    if (typeof way === 'function') doubts.set(about, { values, way, since: Date.now() });
    if (failure instanceof GivenUp) throw failure;
    // The member has waited once already, so this gets only 8 seconds.
    const late = await withTimeout(8000, look(way)).catch(unlessLeft);
    if (late === undefined || late === 'unclear') {
      if (isSent && isAwaited) unsettled.set(kind, performance.now());
      beInDoubt();
    }
    if (!late) throw failure;
    doubts.delete(about);
    if (late === 'unclear') throw new MayHaveArrived(failure);
    return late;
  }
}

/**
 * Asks for a change whose reply got lost: its reply, null if it wasn't made, 'unclear' if nothing tells. Undefined for
 * a harmless one, which can just be sent again.
 */
const look = async <Reply>(way: Way<Reply>) =>
  typeof way === 'function' ? way() : way === 'unclear' ? way : undefined;

function unlessLeft(reason: unknown): undefined {
  if (reason instanceof GivenUp) throw reason;
}
