/*
 * Requests the sign-up code for a phone number and turns the reply into a state that carries the
 * server's message.
 */
import { sendRegisterOTP } from '@/api/accounts';
import { ask } from '@/api/ask';
import { textOf } from '@/core/record';
import { CountryCubit } from '../phone/CountryCubit';

/** The code for the sign-up has been sent. */
export class SignupSuccessState {
  readonly name = 'SignupSuccessState';
  constructor(readonly message: string) {}
}

export class SignupCubit extends CountryCubit<SignupSuccessState> {
  /**
   * Number and dialling code stay separate fields. The caller awaits the outcome and unwraps it
   * with `orFail`.
   */
  singup(phone: string, country_code: string) {
    return this.emitOutcome(async () => {
      const { message } = await ask(sendRegisterOTP, { phone, country_code });
      return new SignupSuccessState(textOf(message));
    });
  }
}
