import { resetpassword } from '@/api/accounts';
import { ask } from '@/api/ask';
import { RequestCubit } from '@/core/Cubit';
import { textOf } from '@/core/record';

export class ResetPassSuccessState {
  readonly name = 'ResetPassSuccessState';
  constructor(readonly message: string) {}
}

export class ResetPassCubit extends RequestCubit<ResetPassSuccessState> {
  resetPassword(reset_password_otp: string, password: string, phone: string, country_code: string) {
    return this.emitOutcome(async () => {
      const { message } = await ask(resetpassword, { reset_password_otp, password, phone, country_code });
      return new ResetPassSuccessState(textOf(message));
    });
  }
}
