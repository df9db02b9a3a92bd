import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { settings } from '@/core/settings';

export { Person } from './Person';

export interface UserInfoWinCompete {
  email: string;
  name: string;
  mobile: string;
}

/** Leads the member to an outside partner's competition, with what its registration form asks for. */
export const WinCompeteUserRegistration = {
  async getUserRegistrationInfo(): Promise<UserInfoWinCompete> {
    const { email, name, phone } = await Pref.getUserData();
    return { email: textOf(email), name: textOf(name), mobile: textOf(phone) };
  },

  generateRegistrationURL({ email, name, mobile }: UserInfoWinCompete): string {
    return settings.winCompeteUrl + new URLSearchParams({ email, name, mobile, source: 'Varnaks Club' });
  },
};
