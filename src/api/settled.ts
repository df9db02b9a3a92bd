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
let isInDoubt = false;

/** For every reply that comes. */
export function heardBack(): void {
  if (!isInDoubt) return;
  isInDoubt = false;
  doubtRefresh.raise();
}

/** Any answer will do. Where none comes, the next reply to anything else tells that the connection is back. */
function beInDoubt(): void {
  isInDoubt = true;
  transmit(globals.base_url, { method: 'HEAD', mode: 'no-cors' }).then(heardBack, () => {});
}

/** A member may have changed some words before they tried again: that would be a second one. */
export class HasArrivedBefore extends Failure {
  constructor() {
    const text = 'What you sent before has arrived after all. Send this as well only if you mean a second one.';
    super(label('app_str_arrived_after_all', text));
    this.name = 'HasArrivedBefore';
  }
}

/** The changes without a reply that a look hasn't found yet, by their names. */
const unsettled = new Map<string, Look<unknown>>();
onForgetMember(() => unsettled.clear());

async function checkOthers(kind: string): Promise<void> {
  for (const [name, look] of unsettled) {
    if (!name.startsWith(kind) || !(await look())) continue;
    unsettled.delete(name);
    throw new HasArrivedBefore();
  }
}

/**
 * Sends a change, and finds out whether it has arrived if its reply gets lost. Where that can't be had either, the
 * next try with the same name looks first. `prepare` gives the way to do so, and may ask what is there already. Where
 * something is made, `kind` is how the names of all its like begin.
 */
export async function settled<Reply>(
  name: string,
  prepare: () => Promise<Way<Reply>>,
  send: () => Promise<Reply>,
  kind?: string,
): Promise<Reply> {
  const earlier = unsettled.get(name) as Look<Reply> | undefined;
  if (!earlier && kind) await checkOthers(kind);
  const way = earlier ?? (await prepare());
  const settle = (reply: Reply): Reply => {
    unsettled.delete(name);
    return reply;
  };
  const found = await earlier?.();
  if (found) return settle(found);
  // What can't leave the device hasn't arrived.
  if (way === 'unclear' && (await connectionType()) === 'none') throw new RequestFailed('network');
  try {
    return settle(await send());
  } catch (failure) {
    if (!isLost(failure)) throw failure;
    if (typeof way === 'function') {
      unsettled.set(name, way);
      const late = await way().catch(inDoubt);
      if (late) return settle(late);
    } else beInDoubt();
    throw way === 'unclear' ? new MayHaveArrived(failure) : failure;
  }
}

function inDoubt(reason: unknown): null {
  if (reason instanceof GivenUp) throw reason;
  beInDoubt();
  return null;
}
