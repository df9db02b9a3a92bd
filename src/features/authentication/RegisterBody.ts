import { type Address, noAddress } from '@/components/pincode';

/** What a new member tells about themselves, with the wire's keys. */
export interface NewUserDetails extends Address {
  /** 1 for a member of the community. */
  isVarnak: 0 | 1;
  /** 1 male, 2 female, 3 other, 0 for no answer. */
  gender: 0 | 1 | 2 | 3;
}
export const nothingTold: NewUserDetails = { isVarnak: 1, gender: 0, ...noAddress };

/**
 * What a sign-up, or the reset of a forgotten password, carries from step to step. A reset only has the phone number.
 */
export interface RegisterBody {
  countryCode: string;
  phone: string;
  /** Whether the code is for a new password, not for a new account. */
  isForgotPassword: boolean;
  /** The code as it was typed last. */
  otp: string;
  /** "1" for a phone that was proven by a code, "0" for a guest's. */
  isVerifiedPhone: string;
  /** "1" on Android, "2" on other systems. */
  deviceType: string;
  name: string;
  password: string;
  isVarnak: number;
  gender: string;
  address: Address | null;
}

/** Returns what the reset of a forgotten password begins with. */
export function forgottenBody(phone: string, countryCode: string): RegisterBody {
  const nothing = { otp: '', isVerifiedPhone: '', deviceType: '', name: '', password: '', gender: '' };
  return { countryCode, phone, isForgotPassword: true, isVarnak: -1, address: null, ...nothing };
}
