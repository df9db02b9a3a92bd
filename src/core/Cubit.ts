import { useEffect, useEffectEvent, useState } from 'react';
import { Failure, failureText } from './failures';
import { ErrorState, InitState, LoadingState } from './states';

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

/** The state holder of a flow with requests: each of them ends with one `LoadingState`, then its one outcome. */
export abstract class RequestCubit<Success extends object> extends Cubit<
  InitState | LoadingState | ErrorState | Success
> {
  constructor() {
    super(new InitState());
  }

  /** Runs a request, then emits `LoadingState(false)` and the outcome, which it also returns. */
  protected async emitOutcome<S extends Success>(work: () => Promise<S>): Promise<S | ErrorState> {
    const outcome = await work().catch((error: unknown) => new ErrorState(failureText(error), error));
    this.emit(new LoadingState(false));
    this.emit(outcome);
    return outcome;
  }
}

/** Returns the success of a state holder's request. Throws its failure, for lists and pages that show it. */
export function orFail<S extends object>(outcome: S | ErrorState): S {
  if (!(outcome instanceof ErrorState)) return outcome;
  throw outcome.cause ?? new Failure(outcome.errorMsg);
}

/** Makes a state holder that lives as long as the screen, hands each state to `onState`, and redraws on it. */
export function useCubit<State extends object, C extends Cubit<State>>(
  create: () => C & Cubit<State>,
  onState?: (state: State) => void,
): [C, State] {
  const [cubit] = useState(create);
  const [state, setState] = useState<State>(cubit.state);
  const follow = useEffectEvent((next: State) => {
    setState(next);
    onState?.(next);
  });
  useEffect(() => {
    // A state holder that others use, too, may have changed since the first drawing.
    setState(cubit.state);
    return cubit.listen((next) => follow(next));
  }, [cubit]);
  return [cubit, state];
}
