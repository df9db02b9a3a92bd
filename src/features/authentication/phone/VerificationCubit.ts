import { Apis } from '@/api/Apis';
import {
  type Register,
  register,
  resetpasswordrequest,
  resetpasswordrequestconfirm,
  sendOtPandVerifyOTP,
  sendRegisterOTP,
} from '@/api/accounts';
import { type Arguments, succeeded } from '@/api/operation';
import { noAddress } from '@/components/pincode';
import { type Loose, textOf } from '@/core/record';
import type { RegisterBody } from '../RegisterBody';
import { StepCubit, somethingWentWrong } from '../StepCubit';

/** The account is there; `model` holds its member. */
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
type Said = { status: Loose; message: Loose };

/** Sends and checks codes, and registers whoever proved their phone. Codes in replies are never looked at. */
export class VerificationCubit extends StepCubit<Success> {
  #tell(request: Promise<Said>, State: new (message: string) => Success): Promise<void> {
    const accept = (reply: Said) => (succeeded(reply) ? new State(textOf(reply.message)) : null);
    return this.ask(request, accept);
  }

  register(body: RegisterBody): Promise<void> {
    const request = Apis.getApiClient().send(register, {
      country_code: body.countryCode,
      device_type: body.deviceType,
      gender: body.gender,
      isVarnak: body.isVarnak,
      name: body.name,
      otp: body.otp,
      password: body.password,
      phone: body.phone,
      is_verified_phone: body.isVerifiedPhone,
      ...(body.address ?? noAddress),
    });
    const accept = (reply: Register) => (succeeded(reply) ? new RegistrationVerificationSuccessState(reply) : null);
    return this.ask(request, accept);
  }

  resendRegisterOtp(phone: string, country_code: string): Promise<void> {
    const request = Apis.getApiClient().send(sendRegisterOTP, { phone, country_code });
    return this.#tell(request, ResendRegisterOtpSuccessState);
  }

  resetpasswordrequestconfirm(reset_password_otp: string, phone: string, country_code: string): Promise<void> {
    const request = { reset_password_otp, phone, country_code };
    return this.#tell(
      Apis.getApiClient().send(resetpasswordrequestconfirm, request),
      ForgotPassVerificationSuccessState,
    );
  }

  resendForgotPassOtp(phone: string, country_code: string): Promise<void> {
    const request = Apis.getApiClient().send(resetpasswordrequest, { phone, country_code });
    return this.#tell(request, ResendForgotPassOtpSuccessState);
  }

  sendOTP(phone: string, country_code: string): Promise<void> {
    const nobody = { email: '', social_type: '', social_id: '', social_token: '' };
    const request = Apis.getApiClient().send(sendOtPandVerifyOTP, { phone, country_code, otp: '', ...nobody });
    return this.#tell(request, SendOtpSuccessState);
  }

  verifyOTP(phone: string, country_code: string, otp: string, social: Social): Promise<void> {
    const request = Apis.getApiClient().send(sendOtPandVerifyOTP, { phone, country_code, otp, ...social });
    return this.#tell(request, VerifyOtpSuccessState);
  }

  protected override describe(): string {
    return somethingWentWrong();
  }
}
