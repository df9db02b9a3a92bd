import { LanguageLabels } from './LanguageLabels';
import { MyApp } from './MyApp';

const DOMAIN = '[a-z0-9]+(?:(?:\\.|-+)[a-z0-9]+)*\\.[a-z]{2,}';
const EMAIL = new RegExp(`^[\\w.!#$%&'*+/=?^\`{|}~-]+@${DOMAIN}$`, 'i');
const EMAIL_IN_TEXT = new RegExp(`\\b[\\w.+-]+@${DOMAIN}\\b`, 'gi');
/** Letters of any script: web addresses may be written in Hindi or Gujarati. */
const WEB_ADDRESS = /^https?:\/\/[\p{L}\p{M}\p{N}_-]+(?:\.[\p{L}\p{M}\p{N}_-]+)+(?::\d+)?(?:[/?#]\S*)?$/iu;

const PASSWORD_LENGTH = 8;

function refuse(message: string): false {
  MyApp.showSnackBar(message);
  return false;
}

/** A label key with its English text, which is shown where no labels have been fetched yet. */
type Reason = [labelKey: string, english: string];

const DIFFERENT_PASSWORDS: Reason = ['app_str_sign_up_confirm_password_error', 'The two passwords differ'];
const SHORT_PASSWORD: Reason = ['app_str_sign_up_password_error', 'Please use at least 8 characters'];
const NO_PHONE_NUMBER: Reason = ['app_str_sign_up_mobile_no_error', 'Please enter a valid mobile number'];

const refuseWith = (reason: Reason): false => refuse(LanguageLabels.getStringLabels(...reason));

function passwordCheck(empty: Reason, short: Reason): (password: string) => boolean {
  return (password) => {
    if (password === '') return refuseWith(empty);
    return password.length >= PASSWORD_LENGTH || refuseWith(short);
  };
}

const confirmationCheck = passwordCheck(
  ['app_str_sign_up_confirm_password_empty_error', 'Please repeat the new password'],
  DIFFERENT_PASSWORDS,
);

const hasPhoneLength = (number: string): boolean => number.length >= 6 && number.length <= 13;

const isPhoneNumber = (number: string, countryCode: string): boolean =>
  hasPhoneLength(number) && (countryCode !== '+91' || number.length === 10);

/** The checks of typed values: each answers whether the value passes and, when it doesn't, tells the user why. */
export const Validations = {
  validateEmptyField(text: string, labelKey: string): boolean {
    return text !== '' || refuseWith([labelKey, 'Please fill in every field']);
  },
  validateEmptyGroupNameDesc(text: string, message: string): boolean {
    return text !== '' || refuse(message);
  },
  validateCityField(city: string): boolean {
    if (city === '') {
      MyApp.showToast(LanguageLabels.getStringLabels('app_str_marketplace_select_city_msg', 'Please choose a city'));
    }
    return city !== '';
  },
  validateTermsCondition(accepted: boolean): boolean {
    return accepted || refuse('Please accept terms & conditions before creating the group');
  },
  validateCheckboxTermsCondition(accepted: boolean): boolean {
    return accepted || refuse('Please accept terms & Condition before register.');
  },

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
  validateBothPassword(password: string, confirmation: string): boolean {
    return password === confirmation || refuseWith(DIFFERENT_PASSWORDS);
  },
  validateOldAndNewPassword(current: string, next: string): boolean {
    const same = 'app_str_sign_up_current_password_new_password_same_error';
    return current !== next || refuseWith([same, 'The new password must differ from the current one']);
  },

  /** The login's field, which takes a mobile number or a user id. */
  validatePhone(number: string): boolean {
    if (number === '') return refuseWith(['app_str_login_empty_mobile_no_error', 'Please enter your mobile number']);
    return hasPhoneLength(number) || refuseWith(['app_str_login_user_id_error', 'Please enter a valid mobile number']);
  },
  validateSignupPhone(number: string, countryCode: string): boolean {
    if (number === '') return refuseWith(['app_str_sign_up_empty_mobile_no_error', 'Please enter your mobile number']);
    return isPhoneNumber(number, countryCode) || refuseWith(NO_PHONE_NUMBER);
  },
  validatePhoneNumberRange(number: string, countryCode: string): boolean {
    return isPhoneNumber(number, countryCode) || refuseWith(NO_PHONE_NUMBER);
  },
  validateOtp(code: string): boolean {
    if (code === '') return refuseWith(['app_str_empty_otp_error', 'Please enter the code']);
    return code.length === 6 || refuseWith(['app_str_invalid_otp_error', 'The code has 6 digits']);
  },
  validatePincode(pincode: string): boolean {
    if (pincode.length >= 6) return true;
    MyApp.showToast(LanguageLabels.getStringLabels('app_str_empty_pincode', 'Please enter a pincode of 6 digits'));
    return false;
  },

  /** Tells the caller only; nothing is shown. */
  emailValidation(text: string): boolean {
    return EMAIL.test(text);
  },
  extractEmailsFromString(text: string): string[] {
    return text.match(EMAIL_IN_TEXT) ?? [];
  },
  validateURL(address: string, { isBlank = false } = {}): boolean {
    if (address === '') return isBlank || refuse('Store Url is required');
    return WEB_ADDRESS.test(address) || refuse('Please enter valid url');
  },
  /** Says `msg` when the address fails, and nothing without one. */
  validateSocailProfileURL(address: string, { isBlank = false, msg = '' } = {}): boolean {
    return (address === '' ? isBlank : WEB_ADDRESS.test(address)) || refuse(msg);
  },
};
