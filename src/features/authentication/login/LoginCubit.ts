import { type LoginModelNew, login } from '@/api/accounts';
import { ask } from '@/api/ask';
import type { Arguments } from '@/api/operation';
import { CountryCubit } from '../phone/CountryCubit';

export class LoginSuccessState {
  readonly name = 'LoginSuccessState';
  constructor(readonly model: LoginModelNew) {}
}

/** The sign-in by password, and the countries that a phone number can belong to. */
export class LoginCubit extends CountryCubit<LoginSuccessState> {
  /**
   * The countries aren't stored here, so the login screen asks for them each time until another step has stored them.
   */
  protected override keepsCountries = false;

  login(credentials: Arguments<typeof login.keys>) {
    return this.emitOutcome(async () => new LoginSuccessState(await ask(login, credentials)));
  }
}
