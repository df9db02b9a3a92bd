/**
 * The back end's memory. Every area keeps its records in a part of its own, made by its seed function
 * when it is first asked for: `const { members } = store.of(membersSeed)`.
 */
export class Store {
  readonly #parts = new Map<unknown, unknown>();

  of<T>(seed: (store: Store) => T): T {
    if (!this.#parts.has(seed)) this.#parts.set(seed, seed(this));
    return this.#parts.get(seed) as T;
  }
}
