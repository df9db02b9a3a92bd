import { GivenUp } from '@/core/GivenUp';
import { type Loose, textOf } from '@/core/record';
import { withTimeout } from '@/platform/withTimeout';
import type { Arguments, Keys } from './keys';
import { isOffline, isReachable, RequestFailed, SHORT_WAIT } from './transport';

/**
 * What happens if the same change is sent twice. `ask` needs this when a reply gets lost: nobody knows then whether the
 * change was made.
 */
type Meaning<K extends Keys, Reply> =
  /** The same values are saved again. */
  | 'harmless'
  /** Nothing tells whether the first try has arrived: the member is warned before they try again. */
  | 'unclear'
  /** Asks the back end whether it has the change. Returns what the reply would have brought, or false. */
  | { isDone(args: Arguments<K>): Promise<Brought<Reply> | false> };

/**
 * A function is called before the change is sent, if the answer depends on its values or on what the back end has by
 * then.
 */
export type Again<K extends Keys, Reply> =
  Meaning<K, Reply> | ((args: Arguments<K>) => Meaning<K, Reply> | Promise<Meaning<K, Reply>>);

/** What the reply brings beside its `status` and `message`; `true` where that is all. */
type Brought<Reply> = unknown extends Reply ? unknown : keyof Omit<Reply, Common> extends never ? true : More<Reply>;
type More<Reply> = Omit<Reply, Common> & Partial<Reply>;
type Common = 'status' | 'message' | 'total' | 'loadMore';

/**
 * Tells whether something new has arrived that can be made many times, as a post: there is a new id among those that
 * look like it. `idsOfAlike` asks for these ids, before the change and after a lost reply. `known` are the ids from
 * before, if the caller has them. `found` returns what the reply would have brought.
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

/** How to find out whether a change was made. The function returns its reply, null if it wasn't made, or 'unclear'. */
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
 * Asks the back end something before a change is sent. Returns 'unclear' if that fails or takes long, so that the
 * change can be sent all the same. Throws if there is no connection at all.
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

/**
 * Asks what has become of a change. Throws without a connection, since it can be asked again later. Returns 'unclear'
 * after any other failure.
 */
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
