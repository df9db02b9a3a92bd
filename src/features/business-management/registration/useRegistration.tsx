import { useState } from 'react';
import { Refused } from '@/api/ask';
import { type AddBusiness, ownBusiness } from '@/api/businessManagement';
import { HasArrivedBefore } from '@/api/settled';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { keepBusiness, thisBusinessId } from '@/core/ownBusiness';
import { textOf } from '@/core/record';
import { Validations } from '@/core/Validations';
import { refreshBusiness } from '@/features/dashboard/shared';
import { useClose, useStack } from '@/navigation/hooks';
import type { PageStack } from '@/navigation/PageStack';
import { showDialog } from '@/navigation/RouteGenerator';
import { BusinessCubit } from '../BusinessCubit';
import { InfoFreeBusinessListingDialog } from './InfoFreeBusinessListingDialog';
import type { NewBusiness } from './newBusiness';

/** Registers the member's business, which is theirs in the whole app from then on. */
export function useRegistration() {
  const stack = useStack();
  const close = useClose();
  const [cubit] = useState(() => new BusinessCubit());
  return ({ place, ...business }: NewBusiness) =>
    act(async () => {
      const before = thisBusinessId.value;
      const request = cubit.addBusiness({ ...business, ...place }).then(orFail);
      const { message, data } = await request.then(
        ({ model }) => model,
        (failure) => earlierTry(failure, before),
      );
      MyApp.showDone(message);
      // It is registered, whatever fails now: the form must not send it again.
      await keep(data).then(
        () => congratulate(stack),
        () => close(),
      );
    });
}

/**
 * The reply to an earlier try that has registered the business without an answer: the next one, with a word changed, finds
 * that out, or is refused for it. Throws the failure if the member has no other business than `before`.
 */
async function earlierTry(failure: unknown, before: string): Promise<Pick<AddBusiness, 'message' | 'data'>> {
  let data: AddBusiness['data'] = null;
  if (failure instanceof HasArrivedBefore) ({ data } = failure.reply as AddBusiness);
  else if (failure instanceof Refused) data = await ownBusiness().catch(() => null);
  if (!data || ['', before].includes(textOf(data.business_id))) throw failure;
  const text =
    'Your first try has arrived. What you have changed since isn’t in it: you can change it on the business’s page.';
  return { data, message: label('app_str_first_try_registered', text) };
}

/** The member's profile tells of the new business where the reply doesn't. */
async function keep(data: AddBusiness['data']): Promise<void> {
  if (!data) return refreshBusiness();
  const { business_slag: business_slug, ...business } = data;
  await keepBusiness({ ...business, business_slug, business_approved: 0, membership_type_icon: '' });
}

/** The message ends with the club's address, to which a tap writes. */
function congratulate(stack: PageStack): void {
  const text = label('app_str_successful_business_register_popup_msg', 'Your business has been registered.');
  const [email = ''] = Validations.extractEmailsFromString(text);
  showDialog(
    <InfoFreeBusinessListingDialog
      message={email ? text.slice(0, text.indexOf(email)) : text}
      email={email}
      buttonText={label('app_str_view_business', 'View business')}
      stack={stack}
    />,
    { dismissible: false },
  );
}
