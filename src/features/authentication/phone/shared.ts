/** What every step with a phone number or a code is made of. */
export { CodeForm } from './CodeForm';
export { CountryCubit } from './CountryCubit';
export { PhoneRow, usePhone } from './PhoneRow';
export { useCountdown } from './useCountdown';
export { VerificationCubit } from './VerificationCubit';
