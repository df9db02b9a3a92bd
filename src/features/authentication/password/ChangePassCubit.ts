import { Apis } from '@/api/Apis';
import { changePassword } from '@/api/accounts';
import { succeeded } from '@/api/operation';
import { textOf } from '@/core/record';
import { StepCubit } from '../StepCubit';

export class ChangePassSuccessState {
  readonly name = 'ChangePassSuccessState';
  constructor(readonly message: string) {}
}

export class ChangePassCubit extends StepCubit<ChangePassSuccessState> {
  changePassword(oldPassword: string, newPassword: string): Promise<void> {
    return this.ask(Apis.getApiClient().send(changePassword, { oldPassword, newPassword }), (reply) =>
      succeeded(reply) ? new ChangePassSuccessState(textOf(reply.message)) : null,
    );
  }
}
