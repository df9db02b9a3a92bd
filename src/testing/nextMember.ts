import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { rootStack } from '@/navigation/PageStack';
import { signInAs } from './backend';

/** Signs the member out, and another one in on the same device. */
export async function signInNext(id: number): Promise<void> {
  rootStack.reset(null);
  forgetMember();
  await Pref.forget({ isOther: true });
  await signInAs(id);
}
