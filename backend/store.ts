/**
 * The back end's memory. The seed function of an area makes its records when they are first needed: `const { members }
 * = store.of(membersSeed)`.
 */
export class Store {
  readonly #parts = new Map<unknown, unknown>();

  of<T>(seed: (store: Store) => T): T {
    if (!this.#parts.has(seed)) this.#parts.set(seed, seed(this));
    return this.#parts.get(seed) as T;
  }
}
