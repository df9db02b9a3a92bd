import { GivenUp } from './GivenUp';
import { Observable } from './observable';

const resets: (() => void)[] = [];
let departures = 0;

/** A process-wide value that belongs to the signed-in member: it goes back to its start when they leave. */
export function memberValue<T>(initial: T): Observable<T> {
  const value = new Observable(initial);
  resets.push(() => value.set(initial));
  return value;
}

export function onForgetMember(reset: () => void): void {
  resets.push(reset);
}

/** Drops all that belongs to the member; language, labels, addresses, device and position stay. */
export function forgetMember(): void {
  departures += 1;
  for (const reset of resets) reset();
}

/** Waits for a reply on the member's behalf. Whatever comes of it once they have left is nobody's business any more. */
export async function forThisMember<T>(work: Promise<T>): Promise<T> {
  const before = departures;
  await Promise.allSettled([work]);
  if (departures !== before) throw new GivenUp();
  return work;
}
