/** The states that every flow has; each flow adds its own success states. */
export class InitState {
  readonly name = 'InitState';
}

/** A request has begun or ended. */
export class LoadingState {
  readonly name = 'LoadingState';
  constructor(readonly loading: boolean) {}
}

/** A refusal or a failure, with the text to show. */
export class ErrorState {
  readonly name = 'ErrorState';
  constructor(
    readonly errorMsg: string,
    readonly cause?: unknown,
  ) {}
}
