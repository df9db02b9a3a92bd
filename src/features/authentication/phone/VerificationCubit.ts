import {
  type Register,
  register,
  resetpasswordrequest,
  resetpasswordrequestconfirm,
  sendOtPandVerifyOTP,
  sendRegisterOTP,
} from '@/api/accounts';
import { ask } from '@/api/ask';
import type { Arguments } from '@/api/operation';
import { noAddress } from '@/components/pincode';
import { RequestCubit } from '@/core/Cubit';
import { type Loose, textOf } from '@/core/record';
import type { RegisterBody } from '../RegisterBody';

/** The account has been made; `model` holds its member. */
export class RegistrationVerificationSuccessState {
  readonly name = 'RegistrationVerificationSuccessState';
  constructor(readonly model: Register) {}
}
/** The code for a new password is right. */
export class ForgotPassVerificationSuccessState {
  readonly name = 'ForgotPassVerificationSuccessState';
  constructor(readonly message: string) {}
}
export class ResendRegisterOtpSuccessState {
  readonly name = 'ResendRegisterOtpSuccessState';
  constructor(readonly message: string) {}
}
export class ResendForgotPassOtpSuccessState {
  readonly name = 'ResendForgotPassOtpSuccessState';
  constructor(readonly message: string) {}
}
export class SendOtpSuccessState {
  readonly name = 'SendOtpSuccessState';
  constructor(readonly message: string) {}
}
export class VerifyOtpSuccessState {
  readonly name = 'VerifyOtpSuccessState';
  constructor(readonly message: string) {}
}

type Success =
  | RegistrationVerificationSuccessState
  | ForgotPassVerificationSuccessState
  | ResendRegisterOtpSuccessState
  | ResendForgotPassOtpSuccessState
  | SendOtpSuccessState
  | VerifyOtpSuccessState;
type Social = Pick<Arguments<typeof sendOtPandVerifyOTP.keys>, 'email' | 'social_type' | 'social_id' | 'social_token'>;

/** Sends and checks codes, and registers members who have proven their phone. Codes in replies are never looked at. */
export class VerificationCubit extends RequestCubit<Success> {
  /** Runs a request whose reply only has a message, and emits a `State` with that. */
  #tell<S extends Success>(request: Promise<{ message: Loose }>, State: new (message: string) => S) {
    return this.emitOutcome(async () => new State(textOf((await request).message)));
  }

  register({ countryCode, deviceType, isVerifiedPhone, address, ...own }: RegisterBody) {
    const body = { ...own, country_code: countryCode, device_type: deviceType, is_verified_phone: isVerifiedPhone };
    const request = ask(register, { ...body, ...(address ?? noAddress) });
    return this.emitOutcome(async () => new RegistrationVerificationSuccessState(await request));
  }

  resendRegisterOtp(phone: string, country_code: string) {
    return this.#tell(ask(sendRegisterOTP, { phone, country_code }), ResendRegisterOtpSuccessState);
  }

  resetpasswordrequestconfirm(reset_password_otp: string, phone: string, country_code: string) {
    const request = ask(resetpasswordrequestconfirm, { reset_password_otp, phone, country_code });
    return this.#tell(request, ForgotPassVerificationSuccessState);
  }

  resendForgotPassOtp(phone: string, country_code: string) {
    return this.#tell(ask(resetpasswordrequest, { phone, country_code }), ResendForgotPassOtpSuccessState);
  }

  sendOTP(phone: string, country_code: string) {
    const nobody = { email: '', social_type: '', social_id: '', social_token: '' };
    return this.#tell(ask(sendOtPandVerifyOTP, { phone, country_code, otp: '', ...nobody }), SendOtpSuccessState);
  }

  verifyOTP(phone: string, country_code: string, otp: string, social: Social) {
    return this.#tell(ask(sendOtPandVerifyOTP, { phone, country_code, otp, ...social }), VerifyOtpSuccessState);
  }
}
