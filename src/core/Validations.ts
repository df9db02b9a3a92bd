import { LanguageLabels } from './LanguageLabels';
import { MyApp } from './MyApp';

const DOMAIN = '[a-z0-9]+(?:(?:\\.|-+)[a-z0-9]+)*\\.[a-z]{2,}';
const EMAIL = new RegExp(`^[\\w.!#$%&'*+/=?^\`{|}~-]+@${DOMAIN}$`, 'i');
const EMAIL_IN_TEXT = new RegExp(`\\b[\\w.+-]+@${DOMAIN}\\b`, 'gi');
/** Letters of any script: web addresses may be written in Hindi or Gujarati. */
const WEB_ADDRESS = /^https?:\/\/[\p{L}\p{M}\p{N}_-]+(?:\.[\p{L}\p{M}\p{N}_-]+)+(?::\d+)?(?:[/?#]\S*)?$/iu;

const PASSWORD_LENGTH = 8;

/** What is wrong: a label key with its English text, which shows until the labels have come. */
type Reason = [labelKey: string, english: string];
type Problem = string | null;

const because = (reason: Reason): string => LanguageLabels.getStringLabels(...reason);

/**
 * Makes the check of a typed value. Called, it returns whether the value is right, and tells the member if not. Its
 * `problem` returns the message, or null for a right value, and tells nobody: fields call it at every drawing.
 */
function check<A extends unknown[]>(
  problem: (...args: A) => Problem,
  tell: (message: string) => void = MyApp.showSnackBar,
) {
  const validate = (...args: A): boolean => {
    const message = problem(...args);
    if (message !== null) tell(message);
    return message === null;
  };
  return Object.assign(validate, { problem });
}

const DIFFERENT_PASSWORDS: Reason = ['app_str_sign_up_confirm_password_error', 'The two passwords differ'];
const SHORT_PASSWORD: Reason = ['app_str_sign_up_password_error', 'Please use at least 8 characters'];
const NO_PHONE_NUMBER: Reason = ['app_str_sign_up_mobile_no_error', 'Please enter a valid mobile number'];

const passwordCheck = (empty: Reason, short: Reason) =>
  check((password: string) => {
    if (password === '') return because(empty);
    return password.length >= PASSWORD_LENGTH ? null : because(short);
  });

const confirmationCheck = passwordCheck(
  ['app_str_sign_up_confirm_password_empty_error', 'Please repeat the new password'],
  DIFFERENT_PASSWORDS,
);

const hasPhoneLength = (number: string): boolean => number.length >= 6 && number.length <= 13;

const isPhoneNumber = (number: string, countryCode: string): boolean =>
  hasPhoneLength(number) && (countryCode !== '+91' || number.length === 10);

/** The checks of typed values. */
export const Validations = {
  validateEmptyField: check((text: string, labelKey: string) =>
    text === '' ? because([labelKey, 'Please fill in every field']) : null,
  ),
  validateEmptyGroupNameDesc: check((text: string, message: string) => (text === '' ? message : null)),
  validateCityField: check(
    (city: string) => (city === '' ? because(['app_str_marketplace_select_city_msg', 'Please choose a city']) : null),
    MyApp.showToast,
  ),
  validateTermsCondition: check((accepted: boolean) =>
    accepted
      ? null
      : because(['app_str_accept_group_terms', 'Please accept terms & conditions before creating the group']),
  ),
  validateCheckboxTermsCondition: check((accepted: boolean) =>
    accepted ? null : 'Please accept terms & Condition before register.',
  ),

  validateLoginPassword: passwordCheck(
    ['app_str_login_password_error', 'Please enter your password'],
    ['app_str_login_password_length_error', 'The password has at least 8 characters'],
  ),
  validateSignupPassword: passwordCheck(
    ['app_str_sign_up_empty_password_error', 'Please enter a password'],
    SHORT_PASSWORD,
  ),
  validateChangePassPassword: passwordCheck(
    ['app_str_change_pass_new_password_empty_error', 'Please enter a new password'],
    SHORT_PASSWORD,
  ),
  validateSignupConfPassword: confirmationCheck,
  validateChangeConfirmPassPassword: confirmationCheck,
  validateBothPassword: check((password: string, confirmation: string) =>
    password === confirmation ? null : because(DIFFERENT_PASSWORDS),
  ),
  validateOldAndNewPassword: check((current: string, next: string) => {
    const same = 'app_str_sign_up_current_password_new_password_same_error';
    return current === next ? because([same, 'The new password must differ from the current one']) : null;
  }),

  /** The login's field, which takes a mobile number or a user id. */
  validatePhone: check((number: string) => {
    if (number === '') return because(['app_str_login_empty_mobile_no_error', 'Please enter your mobile number']);
    return hasPhoneLength(number)
      ? null
      : because(['app_str_login_user_id_error', 'Please enter a valid mobile number']);
  }),
  validateSignupPhone: check((number: string, countryCode: string) => {
    if (number === '') return because(['app_str_sign_up_empty_mobile_no_error', 'Please enter your mobile number']);
    return isPhoneNumber(number, countryCode) ? null : because(NO_PHONE_NUMBER);
  }),
  validatePhoneNumberRange: check((number: string, countryCode: string) =>
    isPhoneNumber(number, countryCode) ? null : because(NO_PHONE_NUMBER),
  ),
  validateOtp: check((code: string) => {
    if (code === '') return because(['app_str_empty_otp_error', 'Please enter the code']);
    return code.length === 6 ? null : because(['app_str_invalid_otp_error', 'The code has 6 digits']);
  }),
  validatePincode: check(
    (pincode: string) =>
      pincode.length >= 6 ? null : because(['app_str_empty_pincode', 'Please enter a pincode of 6 digits']),
    MyApp.showToast,
  ),

  /** Whether a text is an e-mail address. Shows no message. */
  emailValidation(text: string): boolean {
    return EMAIL.test(text);
  },
  extractEmailsFromString(text: string): string[] {
    return text.match(EMAIL_IN_TEXT) ?? [];
  },
  validateURL: check((address: string, { isBlank = false } = {}) => {
    if (address === '') return isBlank ? null : 'Store Url is required';
    return WEB_ADDRESS.test(address) ? null : because(['app_str_invalid_url', 'Please enter valid url']);
  }),
  /** Shows `msg` if the address is wrong, or nothing if `msg` is empty. */
  validateSocailProfileURL: check((address: string, { isBlank = false, msg = '' } = {}) =>
    (address === '' ? isBlank : WEB_ADDRESS.test(address)) ? null : msg,
  ),
};
