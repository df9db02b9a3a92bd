import { GivenUp } from './GivenUp';
import { Observable } from './observable';

const resets: (() => void)[] = [];
/** What still waits on the member's behalf: each ends its wait. */
const waiting = new Set<() => void>();

/** A process-wide value that belongs to the signed-in member: it goes back to its start when they leave. */
export function memberValue<T>(initial: T): Observable<T> {
  const value = new Observable(initial);
  resets.push(() => value.set(initial));
  return value;
}

export function onForgetMember(reset: () => void): void {
  resets.push(reset);
}

/** Ends all that still runs for the member, since their session is over. What the app holds of them stays. */
export function endWaits(): void {
  for (const end of waiting) end();
}

/** Drops all that belongs to the member; language, labels, addresses, device and position stay. */
export function forgetMember(): void {
  endWaits();
  for (const reset of resets) reset();
}

/**
 * Waits for a reply on the member's behalf. Once their session is over, whatever comes of it is nobody's business any
 * more, and `stop` ends the work itself.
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
