import { resetpasswordrequest } from '@/api/accounts';
import { ask } from '@/api/ask';
import { CountryCubit } from '../phone/CountryCubit';

export class SentOtpSuccessState {
  readonly name = 'SentOtpSuccessState';
}

export class ForgotPassCubit extends CountryCubit<SentOtpSuccessState> {
  resetPasswordOTP(phone: string, country_code: string) {
    return this.emitOutcome(async () => {
      await ask(resetpasswordrequest, { phone, country_code });
      return new SentOtpSuccessState();
    });
  }
}
