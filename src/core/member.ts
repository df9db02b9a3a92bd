import { globals } from './globals';
import type { LoginData } from './LoginData';
import { memberValue } from './memberValue';
import { textOf } from './record';

/** Who is signed in, as every room shows them. The picture is an address; the app's logo stands in for none. */
export const username = memberValue('');
export const profileImage = memberValue('');

/** Takes over what the member's record says of them. */
export function showMember({ id, name, profile_pic_original }: Partial<LoginData>): void {
  username.set(textOf(name) || 'no username');
  profileImage.set(textOf(profile_pic_original));
  globals.userID = textOf(id);
  globals.userName = textOf(name) || undefined;
}
