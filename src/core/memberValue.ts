import { Observable } from './observable';

const resets: (() => void)[] = [];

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
  for (const reset of resets) reset();
}
