import { Apis } from '@/api/Apis';
import { type LoginModelNew, login } from '@/api/accounts';
import { type Arguments, succeeded } from '@/api/operation';
import { textOf } from '@/core/record';
import { CountryCubit } from '../phone/shared';

export class LoginSuccessState {
  readonly name = 'LoginSuccessState';
  constructor(readonly model: LoginModelNew) {}
}

/** The sign-in by password, and the countries that a phone number can belong to. */
export class LoginCubit extends CountryCubit<LoginSuccessState> {
  /** The login screen asks for them anew each time, until a step that needs them has kept some. */
  protected override keepsCountries = false;

  login(credentials: Arguments<typeof login.keys>): Promise<void> {
    return this.ask(Apis.getApiClient().send(login, credentials), (reply) => {
      const isAccepted = succeeded(reply) && textOf(reply.data?.loginToken) !== '';
      return isAccepted ? new LoginSuccessState(reply) : null;
    });
  }
}
