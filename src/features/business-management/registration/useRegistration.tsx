import { useState } from 'react';
import { Refused } from '@/api/ask';
import { type AddBusiness, registered } from '@/api/businessManagement';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { keepBusiness } from '@/core/ownBusiness';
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
      const request = cubit.addBusiness({ ...business, ...place }).then(orFail);
      const { message, data } = await request.then(
        ({ model }) => model,
        (failure) => earlierTry(business.name, failure),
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
 * A try whose reply got lost may have registered the business all the same. With a word changed, the next one is
 * another, and is refused for it.
 */
async function earlierTry(name: string, failure: unknown) {
  const own = failure instanceof Refused && (await registered(name).catch(() => false as const));
  if (!own) throw failure;
  const text =
    'Your first try has arrived. What you have changed since isn’t in it: you can change it on the business’s page.';
  return { ...own, message: label('app_str_first_try_registered', text) };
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
