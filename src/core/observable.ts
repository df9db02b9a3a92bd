/*
 * Holds one value and calls its listeners when another is set; `useObservable` has a component
 * render again through the same subscription.
 */
import { useSyncExternalStore } from 'react';

/** A value that views can follow. */
export class Observable<T> {
  #value: T;
  readonly #listeners = new Set<(value: T) => void>();

  constructor(value: T) {
    this.#value = value;
  }

  get value(): T {
    return this.#value;
  }

  set(value: T): void {
    // Compares by identity, so an object changed in place tells nobody: set a new one.
    if (Object.is(value, this.#value)) return;
    this.#value = value;
    // Goes through a copy, so listeners can come or go meanwhile.
    for (const listener of [...this.#listeners]) listener(value);
  }

  get isFollowed(): boolean {
    return this.#listeners.size > 0;
  }

  subscribe = (listener: (value: T) => void): (() => void) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };
}

export function useObservable<T>(observable: Observable<T>): T {
  return useSyncExternalStore(observable.subscribe, () => observable.value);
}
