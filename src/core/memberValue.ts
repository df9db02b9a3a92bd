import { GivenUp } from './GivenUp';
import { Observable } from './observable';

const resets: (() => void)[] = [];
/** Functions that end the requests still running for the member. */
const waiting = new Set<() => void>();

/** Makes a value that belongs to the signed-in member. It is `initial` again once they have left. */
export function memberValue<T>(initial: T): Observable<T> {
  const value = new Observable(initial);
  resets.push(() => value.set(initial));
  return value;
}

export function onForgetMember(reset: () => void): void {
  resets.push(reset);
}

/** Ends all requests that still run for the member, as their session is over. What the app has stored of them stays. */
export function endWaits(): void {
  for (const end of waiting) end();
}

/** Removes all that belongs to the member. Language, labels, addresses, device and position stay. */
export function forgetMember(): void {
  endWaits();
  for (const reset of resets) reset();
}

/**
 * Waits for a reply on the member's behalf. If their session ends first, throws `GivenUp`, and `stop` ends the request.
 */
export function forThisMember<T>(work: Promise<T>, stop?: AbortController): Promise<T> {
  return new Promise((resolve, reject) => {
    const end = () => {
      reject(new GivenUp());
      stop?.abort();
    };
    waiting.add(end);
    work.then(resolve, reject).finally(() => waiting.delete(end));
  });
}
