import { GivenUp } from '@/core/GivenUp';
import { type Loose, textOf } from '@/core/record';
import { withTimeout } from '@/platform/withTimeout';
import type { Arguments, Keys } from './keys';
import { isOffline, isReachable, RequestFailed, SHORT_WAIT } from './transport';

/**
 * What sending a change once more would mean: a bad connection may lose only the reply, and then nobody knows whether
 * the change was made. `ask` acts by it.
 */
type Meaning<K extends Keys, Reply> =
  /** The same values are saved again. */
  | 'harmless'
  /** The back end tells nobody whether the first has arrived: the member is warned before they try again. */
  | 'unclear'
  /** Asks the back end whether it has the change, and gives what the reply would have brought. */
  | { isDone(args: Arguments<K>): Promise<Brought<Reply> | false> };

/** As a function, it is asked before the change is sent: its meaning may depend on the values, or on what is there. */
export type Again<K extends Keys, Reply> =
  Meaning<K, Reply> | ((args: Arguments<K>) => Meaning<K, Reply> | Promise<Meaning<K, Reply>>);

/** What the reply brings beside its `status` and `message`; `true` where that is all. */
type Brought<Reply> = unknown extends Reply ? unknown : keyof Omit<Reply, Common> extends never ? true : More<Reply>;
type More<Reply> = Omit<Reply, Common> & Partial<Reply>;
type Common = 'status' | 'message' | 'total' | 'loadMore';

/**
 * For what can be made many times over, as a post can: the new one is told from all that looked like it before. Their ids
 * are asked for, unless the caller knows them.
 */
export async function byNewId<Found = true>(
  idsOfAlike: () => Promise<readonly Loose[]>,
  found: (id: string) => Found | Promise<Found> = () => true as Found,
  known?: readonly Loose[],
) {
  const ids = async () => (await idsOfAlike()).map(textOf);
  const before = known?.map(textOf) ?? (await ids());
  return {
    async isDone(): Promise<Found | false> {
      const id = (await ids()).find((one) => !before.includes(one));
      return id !== undefined && found(id);
    },
  };
}

/** How to find out what has become of a change: its reply, null while it isn't there, or that nothing tells. */
export type Way<Reply> = 'harmless' | 'unclear' | (() => Promise<Reply | null | 'unclear'>);

export async function arrivalCheck<K extends Keys, Reply>(
  again: Again<K, Reply>,
  args: Arguments<K>,
): Promise<Way<Reply>> {
  const meaning = typeof again === 'function' ? await lookFirst(async () => again(args)) : again;
  if (typeof meaning === 'string') return meaning;
  return () =>
    unlessRefused(async () => {
      const brought = await meaning.isDone(args);
      return brought === false ? null : replyWith<Reply>(brought);
    });
}

/**
 * Asks the back end something before a change is sent. Gives 'unclear' if that fails or takes long, so that the change
 * can go out all the same. Throws without any connection.
 */
export async function lookFirst<T>(look: () => Promise<T>): Promise<T | 'unclear'> {
  const tooLate = () => {
    throw new RequestFailed('timeout');
  };
  try {
    return await withTimeout(SHORT_WAIT, look(), tooLate);
  } catch (failure) {
    if (failure instanceof GivenUp || (isOffline(failure) && !(await isReachable()))) throw failure;
    return 'unclear';
  }
}

/** Without a connection nothing can be told yet. What can't be had for another reason never tells. */
async function unlessRefused<T>(look: () => Promise<T>): Promise<T | 'unclear'> {
  try {
    return await look();
  } catch (failure) {
    if (isOffline(failure) || failure instanceof GivenUp) throw failure;
    return 'unclear';
  }
}

const replyWith = <Reply>(brought: unknown): Reply =>
  ({ status: 1, message: '', ...(brought === true ? {} : (brought as object)) }) as Reply;
