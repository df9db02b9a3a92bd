import { isOffline } from './transport';

/**
 * Awaits a change that must not be made twice. A bad connection may lose only the reply: `hasArrived` then looks at
 * what the back end has, so that nobody is told to try again what is done. The answer is null in that case.
 */
export async function confirmed<Reply>(
  change: Promise<Reply>,
  hasArrived: () => Promise<boolean>,
): Promise<Reply | null> {
  try {
    return await change;
  } catch (failure) {
    if (isOffline(failure) && (await hasArrived().catch(() => false))) return null;
    throw failure;
  }
}
