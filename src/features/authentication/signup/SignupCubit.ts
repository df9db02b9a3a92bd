import { Apis } from '@/api/Apis';
import { sendRegisterOTP } from '@/api/accounts';
import { succeeded } from '@/api/operation';
import { textOf } from '@/core/record';
import { CountryCubit } from '../phone/shared';
import { somethingWentWrong } from '../StepCubit';

/** The code for the sign-up has been sent. */
export class SignupSuccessState {
  readonly name = 'SignupSuccessState';
  constructor(readonly message: string) {}
}

export class SignupCubit extends CountryCubit<SignupSuccessState> {
  singup(phone: string, country_code: string): Promise<void> {
    return this.ask(Apis.getApiClient().send(sendRegisterOTP, { phone, country_code }), (reply) =>
      succeeded(reply) ? new SignupSuccessState(textOf(reply.message)) : null,
    );
  }

  protected override describe(): string {
    return somethingWentWrong();
  }
}
