/*
 * Holds the states of the password sign-in and of the country list that goes with it. Each method
 * sends one request, emits `LoadingState(false)` once that has ended, and then the outcome.
 * Countries that are already stored are emitted at once, without a request.
 */
import { Apis } from '../../api/Apis';
import { getCountryCode, type LoginModelNew, login } from '../../api/accounts';
import { type Arguments, succeeded } from '../../api/operation';
import { failureText } from '../../api/transport';
import { Cubit } from '../../core/Cubit';
import { countryList, type GetCountryCode } from '../../core/countries';
import { Pref } from '../../core/Pref';
import { parse, textOf } from '../../core/record';
import { ErrorState, InitState, LoadingState } from '../../core/states';

export class LoginSuccessState {
  /**
   * The literal name tells the members of `LoginState` apart, so a listener that compares it gets
   * the type of `model` as well.
   */
  readonly name = 'LoginSuccessState';
  constructor(readonly model: LoginModelNew) {}
}
export class CountryCodeSuccessState {
  readonly name = 'CountryCodeSuccessState';
  constructor(readonly model: GetCountryCode) {}
}
export type LoginState = InitState | LoadingState | ErrorState | LoginSuccessState | CountryCodeSuccessState;

/** The sign-in by password, and the countries that a phone number can belong to. */
export class LoginCubit extends Cubit<LoginState> {
  constructor() {
    super(new InitState());
  }

  async login(credentials: Arguments<typeof login.keys>): Promise<void> {
    try {
      const reply = await Apis.getApiClient().send(login, credentials);
      this.emit(new LoadingState(false));
      // A good status isn't enough: a reply whose token reads as '' becomes an `ErrorState` with
      // the reply's message, as there would be no session to go on with.
      const accepted = succeeded(reply) && textOf(reply.data?.loginToken) !== '';
      this.emit(accepted ? new LoginSuccessState(reply) : new ErrorState(textOf(reply.message)));
    } catch (error) {
      this.emit(new LoadingState(false));
      this.emit(new ErrorState(failureText(error)));
    }
  }

  async getCountryCode(): Promise<void> {
    const cached = parse(await Pref.getString(Pref.country_code), countryList);
    // A stored list with no entries counts as none, so the request follows.
    if (cached?.data?.length) return this.emit(new CountryCodeSuccessState(cached));
    try {
      const reply = await Apis.getApiClient().send(getCountryCode);
      this.emit(new LoadingState(false));
      // A refused reply emits nothing beyond the end of loading.
      if (succeeded(reply)) this.emit(new CountryCodeSuccessState(reply));
    } catch (error) {
      this.emit(new LoadingState(false));
      this.emit(new ErrorState(failureText(error)));
    }
  }
}
