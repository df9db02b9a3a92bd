/*
 * Sends an old and a new password to the back end and turns the reply or the failure into states
 * for the listeners. `changePassword` emits the end of loading first and its one outcome after
 * that.
 */
import { Apis } from '../../api/Apis';
import { changePassword } from '../../api/accounts';
import { succeeded } from '../../api/operation';
import { failureText } from '../../api/transport';
import { Cubit } from '../../core/Cubit';
import { textOf } from '../../core/record';
import { ErrorState, InitState, LoadingState } from '../../core/states';

export class ChangePassSuccessState {
  readonly name = 'ChangePassSuccessState';
  constructor(readonly message: string) {}
}
export type ChangePassState = InitState | LoadingState | ErrorState | ChangePassSuccessState;

export class ChangePassCubit extends Cubit<ChangePassState> {
  constructor() {
    super(new InitState());
  }

  async changePassword(oldPassword: string, newPassword: string): Promise<void> {
    try {
      const reply = await Apis.getApiClient().send(changePassword, { oldPassword, newPassword });
      // Comes before the outcome on both paths, so a listener has left loading when the message
      // arrives.
      this.emit(new LoadingState(false));
      const message = textOf(reply.message);
      // Either way the text is the back end's own; only a thrown failure gets its text from
      // `failureText`.
      this.emit(succeeded(reply) ? new ChangePassSuccessState(message) : new ErrorState(message));
    } catch (error) {
      this.emit(new LoadingState(false));
      this.emit(new ErrorState(failureText(error)));
    }
  }
}
