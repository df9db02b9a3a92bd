import { Apis } from '@/api/Apis';
import { resetpassword } from '@/api/accounts';
import { succeeded } from '@/api/operation';
import { textOf } from '@/core/record';
import { StepCubit } from '../StepCubit';

export class ResetPassSuccessState {
  readonly name = 'ResetPassSuccessState';
  constructor(readonly message: string) {}
}

export class ResetPassCubit extends StepCubit<ResetPassSuccessState> {
  resetPassword(reset_password_otp: string, password: string, phone: string, country_code: string): Promise<void> {
    const request = { reset_password_otp, password, phone, country_code };
    return this.ask(Apis.getApiClient().send(resetpassword, request), (reply) =>
      succeeded(reply) ? new ResetPassSuccessState(textOf(reply.message)) : null,
    );
  }
}
