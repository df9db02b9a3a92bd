import { useEffect, useRef, useState } from 'react';

/**
 * A state holder: it emits one state after another, which a screen draws from and listens to.
 * Every state is delivered once, also when it looks like the one before.
 */
export abstract class Cubit<State extends object> {
  #state: State;
  readonly #listeners = new Set<(state: State) => void>();

  constructor(initial: State) {
    this.#state = initial;
  }

  get state(): State {
    return this.#state;
  }

  protected emit(state: State): void {
    this.#state = state;
    for (const listener of [...this.#listeners]) listener(state);
  }

  listen(listener: (state: State) => void): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }
}

/** Makes a state holder that lives as long as the screen, hands each state to `onState`, and redraws on it. */
export function useCubit<State extends object, C extends Cubit<State>>(
  create: () => C & Cubit<State>,
  onState?: (state: State) => void,
): [C, State] {
  const [cubit] = useState(create);
  const [state, setState] = useState<State>(cubit.state);
  const latest = useRef(onState);
  latest.current = onState;
  useEffect(
    () =>
      cubit.listen((next) => {
        setState(next);
        latest.current?.(next);
      }),
    [cubit],
  );
  return [cubit, state];
}
