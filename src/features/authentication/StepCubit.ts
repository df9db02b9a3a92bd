import { Cubit } from '@/core/Cubit';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { type Loose, textOf } from '@/core/record';
import { ErrorState, InitState, LoadingState } from '@/core/states';

export const somethingWentWrong = (): string => label('app_str_something_went_wrong', 'Something went wrong');

type Reply = { status: Loose; message: Loose };

/** The state holder of one step: each request ends with one `LoadingState`, and then with its one outcome. */
export abstract class StepCubit<Success extends object> extends Cubit<InitState | LoadingState | ErrorState | Success> {
  constructor() {
    super(new InitState());
  }

  /** `accept` gives the success that a reply means, or null for a refusal. */
  protected async ask<R extends Reply>(request: Promise<R>, accept: (reply: R) => Success | null): Promise<void> {
    const outcome = await request.then(
      (reply) => accept(reply) ?? new ErrorState(textOf(reply.message) || somethingWentWrong()),
      (error) => new ErrorState(this.describe(error)),
    );
    this.emit(new LoadingState(false));
    this.emit(outcome);
  }

  /** What a request that failed tells the member. */
  protected describe(error: unknown): string {
    return failureText(error);
  }
}
