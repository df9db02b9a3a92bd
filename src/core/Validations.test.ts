import { beforeEach, expect, test, vi } from 'vitest';
import { LanguageLabels } from './LanguageLabels';
import { MyApp, messages } from './MyApp';
import { Validations } from './Validations';

beforeEach(() => {
  vi.spyOn(LanguageLabels, 'getStringLabels').mockImplementation((key) => key);
  MyApp.hideMessage();
});

const PASSES = undefined;
const digits = (count: number): string => '9'.repeat(count);

test.each<[string, () => boolean, string | undefined]>([
  ['a blank field', () => Validations.validateEmptyField(' ', 'key'), PASSES],
  ['an empty field', () => Validations.validateEmptyField('', 'key'), 'key'],
  ['no city', () => Validations.validateCityField(''), 'app_str_marketplace_select_city_msg'],
  ['no password', () => Validations.validateLoginPassword(''), 'app_str_login_password_error'],
  ['7 characters', () => Validations.validateLoginPassword(digits(7)), 'app_str_login_password_length_error'],
  ['8 characters', () => Validations.validateLoginPassword(digits(8)), PASSES],
  ['another confirmation', () => Validations.validateBothPassword('a', 'b'), 'app_str_sign_up_confirm_password_error'],
  [
    'the old password again',
    () => Validations.validateOldAndNewPassword('a', 'a'),
    'app_str_sign_up_current_password_new_password_same_error',
  ],
  ['no user id', () => Validations.validatePhone(''), 'app_str_login_empty_mobile_no_error'],
  ['a user id of 5', () => Validations.validatePhone(digits(5)), 'app_str_login_user_id_error'],
  ['a user id of 6', () => Validations.validatePhone(digits(6)), PASSES],
  ['a user id of 13', () => Validations.validatePhone(digits(13)), PASSES],
  ['a user id of 14', () => Validations.validatePhone(digits(14)), 'app_str_login_user_id_error'],
  ['no number', () => Validations.validateSignupPhone('', '+91'), 'app_str_sign_up_empty_mobile_no_error'],
  ['9 digits in India', () => Validations.validateSignupPhone(digits(9), '+91'), 'app_str_sign_up_mobile_no_error'],
  ['10 digits in India', () => Validations.validateSignupPhone(digits(10), '+91'), PASSES],
  ['11 digits elsewhere', () => Validations.validateSignupPhone(digits(11), '+1'), PASSES],
  ['no number in range', () => Validations.validatePhoneNumberRange('', '+1'), 'app_str_sign_up_mobile_no_error'],
  ['no code', () => Validations.validateOtp(''), 'app_str_empty_otp_error'],
  ['a code of 7', () => Validations.validateOtp(digits(7)), 'app_str_invalid_otp_error'],
  ['a pincode of 5', () => Validations.validatePincode(digits(5)), 'app_str_empty_pincode'],
  ['a pincode of 7', () => Validations.validatePincode(digits(7)), PASSES],
  ['no store address', () => Validations.validateURL(''), 'Store Url is required'],
  ['no store address, where it may be blank', () => Validations.validateURL('', { isBlank: true }), PASSES],
  ['a wrong store address', () => Validations.validateURL('shop.in'), 'app_str_invalid_url'],
  ['a wrong profile address', () => Validations.validateSocailProfileURL('me', { msg: 'Which?' }), 'Which?'],
])('%s', (_, check, shown) => {
  expect(check()).toBe(shown === PASSES);
  expect(messages.value[0]?.text).toBe(shown);
});

test('a profile address fails silently without a message', () => {
  expect(Validations.validateSocailProfileURL('')).toBe(false);
  expect(messages.value).toEqual([]);
});

test.each([
  ['https://club.in', true],
  ['http://www.my-club.co.in:8080/Path?q=1#top', true],
  ['HTTPS://Club.in?x', true],
  ['https://मेरु.भारत/', true],
  ['club.in', false],
  ['see https://club.in', false],
  ['https://club', false],
  ['https://club..in', false],
  ['https://club.in and more', false],
  ['javascript:alert(1)//http://club.in', false],
])('web address %s: %s', (address, good) => {
  expect(Validations.validateURL(address)).toBe(good);
});

test.each([
  ['asha.k+club@my-mail.co.in', true],
  ['ASHA@mail2.club', true],
  ['asha@mail', false],
  ['asha@mail.in ', false],
  ['asha@mail.in@x', false],
  ['asha@-mail.in', false],
  ['asha k@mail.in', false],
  ['', false],
])('e-mail address "%s": %s', (address, good) => {
  expect(Validations.emailValidation(address)).toBe(good);
});

test('e-mail addresses are found whole within a text', () => {
  const text = 'Taken by a.b+c@mail.co.community, ask <help@my-club.in>.\nOr X@Y.ORG.';
  expect(Validations.extractEmailsFromString(text)).toEqual(['a.b+c@mail.co.community', 'help@my-club.in', 'X@Y.ORG']);
  expect(Validations.extractEmailsFromString('nobody')).toEqual([]);
});
