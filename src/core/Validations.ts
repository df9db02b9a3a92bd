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

const refuseWith = (labelKey: string): false => refuse(LanguageLabels.getStringLabels(labelKey));

function passwordCheck(emptyKey: string, shortKey: string): (password: string) => boolean {
  return (password) => {
    if (password === '') return refuseWith(emptyKey);
    return password.length >= PASSWORD_LENGTH || refuseWith(shortKey);
  };
}

const confirmationCheck = passwordCheck(
  'app_str_sign_up_confirm_password_empty_error',
  'app_str_sign_up_confirm_password_error',
);

const hasPhoneLength = (number: string): boolean => number.length >= 6 && number.length <= 13;

const isPhoneNumber = (number: string, countryCode: string): boolean =>
  hasPhoneLength(number) && (countryCode !== '+91' || number.length === 10);

/** The checks of typed values: each answers whether the value passes and, when it doesn't, tells the user why. */
export const Validations = {
  validateEmptyField(text: string, labelKey: string): boolean {
    return text !== '' || refuseWith(labelKey);
  },
  validateEmptyGroupNameDesc(text: string, message: string): boolean {
    return text !== '' || refuse(message);
  },
  validateCityField(city: string): boolean {
    if (city === '') MyApp.showToast(LanguageLabels.getStringLabels('app_str_marketplace_select_city_msg'));
    return city !== '';
  },
  validateTermsCondition(accepted: boolean): boolean {
    return accepted || refuse('Please accept terms & conditions before creating the group');
  },
  validateCheckboxTermsCondition(accepted: boolean): boolean {
    return accepted || refuse('Please accept terms & Condition before register.');
  },

  validateLoginPassword: passwordCheck('app_str_login_password_error', 'app_str_login_password_length_error'),
  validateSignupPassword: passwordCheck('app_str_sign_up_empty_password_error', 'app_str_sign_up_password_error'),
  validateChangePassPassword: passwordCheck(
    'app_str_change_pass_new_password_empty_error',
    'app_str_sign_up_password_error',
  ),
  validateSignupConfPassword: confirmationCheck,
  validateChangeConfirmPassPassword: confirmationCheck,
  validateBothPassword(password: string, confirmation: string): boolean {
    return password === confirmation || refuseWith('app_str_sign_up_confirm_password_error');
  },
  validateOldAndNewPassword(current: string, next: string): boolean {
    return current !== next || refuseWith('app_str_sign_up_current_password_new_password_same_error');
  },

  /** The login's field, which takes a mobile number or a user id. */
  validatePhone(number: string): boolean {
    if (number === '') return refuseWith('app_str_login_empty_mobile_no_error');
    return hasPhoneLength(number) || refuseWith('app_str_login_user_id_error');
  },
  validateSignupPhone(number: string, countryCode: string): boolean {
    if (number === '') return refuseWith('app_str_sign_up_empty_mobile_no_error');
    return isPhoneNumber(number, countryCode) || refuseWith('app_str_sign_up_mobile_no_error');
  },
  validatePhoneNumberRange(number: string, countryCode: string): boolean {
    return isPhoneNumber(number, countryCode) || refuseWith('app_str_sign_up_mobile_no_error');
  },
  validateOtp(code: string): boolean {
    if (code === '') return refuseWith('app_str_empty_otp_error');
    return code.length === 6 || refuseWith('app_str_invalid_otp_error');
  },
  validatePincode(pincode: string): boolean {
    if (pincode.length >= 6) return true;
    MyApp.showToast(LanguageLabels.getStringLabels('app_str_empty_pincode'));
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
