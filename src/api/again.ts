import { GivenUp } from '@/core/GivenUp';
import { type Loose, textOf } from '@/core/record';
import type { Arguments, Keys } from './keys';
import type { Way } from './settled';
import { isOffline } from './transport';

/**
 * What sending a change once more would mean: a bad connection may lose only the reply, and then nobody knows whether
 * the change was made. `ask` acts by it.
 */
export type Again<K extends Keys, Reply> =
  /** The same values are saved again. */
  | 'harmless'
  /** The back end tells nobody whether the first has arrived: the member is warned before they try again. */
  | 'unclear'
  | OnlyOnce<K, Reply>
  | TimeAndAgain<K, Reply>;

/** What the reply brings beside its `status` and `message`; `true` where that is all. */
type Brought<Reply> = unknown extends Reply ? unknown : keyof Omit<Reply, Common> extends never ? true : More<Reply>;
type More<Reply> = Omit<Reply, Common> & Partial<Reply>;
type Common = 'status' | 'message' | 'total' | 'loadMore';

/** For a change that leaves a mark of its own, as joining does. */
interface OnlyOnce<K extends Keys, Reply> {
  /** Whether the back end has it, with what the reply would have brought. */
  isDone(args: Arguments<K>): Promise<Brought<Reply> | false>;
  /** Whether it saves an old one, which is harmless. Left out where it never does. */
  isEdit?(args: Arguments<K>): boolean;
  /** Whether it may have been so before: that is asked for first, since nothing tells a second time from the one before. */
  mayRepeat?: true;
}

/** For what can be made many times over, as a post can: the new one is told from those that were there before. */
interface TimeAndAgain<K extends Keys, Reply> {
  /**
   * The ids of all that look like it; they are asked for before it is sent, too. Null where an old one is saved, which
   * is harmless, and "unclear" where no list would show the new one.
   */
  alike(args: Arguments<K>): Promise<readonly Loose[]> | 'unclear' | null;
  /** What the reply would have brought of the new one. Left out where that is nothing. */
  found?(id: Loose, args: Arguments<K>): Brought<Reply> | Promise<Brought<Reply>>;
}

const replyWith = <Reply>(brought: unknown): Reply =>
  ({ status: 1, message: '', ...(brought === true ? {} : (brought as object)) }) as Reply;

/** How to find out whether this change has arrived. */
export async function wayOf<K extends Keys, Reply>(again: Again<K, Reply>, args: Arguments<K>): Promise<Way<Reply>> {
  if (typeof again === 'string') return again;
  if ('isDone' in again) {
    if (again.isEdit?.(args)) return 'harmless';
    if (again.mayRepeat && (await again.isDone(args))) return 'unclear';
    return async () => {
      const brought = await again.isDone(args);
      return brought === false ? null : replyWith(brought);
    };
  }
  const asked = again.alike(args);
  if (!asked) return 'harmless';
  if (asked === 'unclear') return asked;
  try {
    const before = (await asked).map(textOf);
    return async () => {
      const now = (await again.alike(args)) as readonly Loose[];
      const id = now.find((one) => !before.includes(textOf(one)));
      return id === undefined ? null : replyWith(again.found ? await again.found(id, args) : true);
    };
  } catch (failure) {
    // Without a connection nothing is sent; a list that can't be had for another reason keeps nobody from sending.
    if (isOffline(failure) || failure instanceof GivenUp) throw failure;
    return 'unclear';
  }
}

/** Where the member is by then doesn't matter, nor the place in a queue. */
const PASSING = ['latitude', 'longitude', 'position'];

const written = (args: object): string =>
  JSON.stringify(args, (key, value) => {
    if (PASSING.includes(key)) return undefined;
    // A phone names a photo anew each time that it is picked.
    return value instanceof File ? value.size : value;
  });

/** They only describe what is made: whoever corrects one of them before another try doesn't mean a second thing. */
const DESCRIBING = /(application|asset_type|category|location|timezone)_id$/;

/** The same change, sent again, has the same name. All that are made in the same place are of one kind, as comments on a post. */
export function nameOf(path: string, args: object): { kind: string; name: string } {
  const ids = Object.entries(args).filter(([key]) => /(^|_)id$/.test(key) && !DESCRIBING.test(key));
  return { kind: path + written(ids), name: path + written(args) };
}
