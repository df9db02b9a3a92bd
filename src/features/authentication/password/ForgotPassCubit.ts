import { Apis } from '@/api/Apis';
import { resetpasswordrequest } from '@/api/accounts';
import { succeeded } from '@/api/operation';
import { CountryCubit } from '../phone/shared';

export class SentOtpSuccessState {
  readonly name = 'SentOtpSuccessState';
}

export class ForgotPassCubit extends CountryCubit<SentOtpSuccessState> {
  resetPasswordOTP(phone: string, country_code: string): Promise<void> {
    return this.ask(Apis.getApiClient().send(resetpasswordrequest, { phone, country_code }), (reply) =>
      succeeded(reply) ? new SentOtpSuccessState() : null,
    );
  }
}
