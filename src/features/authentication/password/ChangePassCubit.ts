import { changePassword } from '@/api/accounts';
import { ask } from '@/api/ask';
import { RequestCubit } from '@/core/Cubit';
import { textOf } from '@/core/record';

export class ChangePassSuccessState {
  readonly name = 'ChangePassSuccessState';
  constructor(readonly message: string) {}
}

export class ChangePassCubit extends RequestCubit<ChangePassSuccessState> {
  changePassword(oldPassword: string, newPassword: string) {
    return this.emitOutcome(async () => {
      const { message } = await ask(changePassword, { oldPassword, newPassword });
      return new ChangePassSuccessState(textOf(message));
    });
  }
}
