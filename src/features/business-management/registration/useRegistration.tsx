import { useRef, useState } from 'react';
import { ask, Refused } from '@/api/ask';
import { getBusinessDetails } from '@/api/businesses';
import type { AddBusiness } from '@/api/businessManagement';
import { HasArrivedBefore } from '@/api/sendChange';
import { orFail } from '@/core/Cubit';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { keepBusiness, thisBusinessId } from '@/core/ownBusiness';
import { Validations } from '@/core/Validations';
import { refreshBusiness } from '@/features/dashboard/shared';
import { useClose, useStack } from '@/navigation/hooks';
import type { PageStack } from '@/navigation/PageStack';
import { showDialog } from '@/navigation/RouteGenerator';
import { BusinessCubit } from '../BusinessCubit';
import { descriptionToSend } from '../editor/description';
import { draftOf, requestOf } from '../editor/draft';
import { InfoFreeBusinessListingDialog } from './InfoFreeBusinessListingDialog';
import type { NewBusiness } from './newBusiness';

/** Returns the function that registers the member's business. The whole app shows it from then on. */
export function useRegistration() {
  const stack = useStack();
  const close = useClose();
  const [cubit] = useState(() => new BusinessCubit());
  /** The business that an earlier try has registered, though its reply got lost. Further tries change it. */
  const registered = useRef<AddBusiness['data']>(null);

  async function register(business: NewBusiness): Promise<Pick<AddBusiness, 'message' | 'data'>> {
    if (registered.current) return changeTo(business, registered.current, cubit);
    try {
      const description = descriptionToSend(business.description);
      return orFail(await cubit.addBusiness({ ...business, ...business.place, description })).model;
    } catch (failure) {
      const made = failure instanceof HasArrivedBefore && (failure.reply as AddBusiness).data;
      if (!made) throw failure;
      registered.current = made;
      return register(business);
    }
  }

  const hasTried = useRef(false);
  return (business: NewBusiness) =>
    act(async () => {
      if (!hasTried.current) {
        // The app can only edit one business. Another device may have registered it since this form was opened.
        await refreshBusiness().catch(() => {});
        if (thisBusinessId.value !== '') {
          return leadToBusiness(stack, label('app_str_business_exists', 'You have registered a business already.'));
        }
      }
      hasTried.current = true;
      const { message, data } = await register(business);
      MyApp.showSuccess(message);
      // The business is registered, even if this fails. So the form closes, and can't send it again.
      await keep(data).then(
        () => congratulate(stack),
        () => close(),
      );
    });
}

/**
 * Saves the form's values in the business that is registered already. If the back end refuses them, returns a message
 * about that.
 */
async function changeTo(
  { name, email_id, address, description, place }: NewBusiness,
  data: NonNullable<AddBusiness['data']>,
  cubit: BusinessCubit,
): Promise<Pick<AddBusiness, 'message' | 'data'>> {
  try {
    const stored = (await ask(getBusinessDetails, { business_id: data.business_id })).data;
    const draft = { ...draftOf(stored), name, email_id, address, description, place };
    const { message } = orFail(await cubit.saveBusiness(requestOf(stored, draft))).model;
    return { message, data: { ...data, business_name: name } };
  } catch (failure) {
    if (!(failure instanceof Refused)) throw failure;
    const text =
      'Your first try has arrived. What you have changed since isn’t in it: you can change it on the business’s page.';
    return { data, message: label('app_str_first_try_registered', text) };
  }
}

/** Stores the new business as that of the member. If the reply doesn't have it, their profile is asked for it. */
async function keep(data: AddBusiness['data']): Promise<void> {
  if (!data) return refreshBusiness();
  const { business_slag: business_slug, ...business } = data;
  await keepBusiness({ ...business, business_slug, business_approved: 0, membership_type_icon: '' });
}

/** Says that the business is registered. If the text has a mail address, a tap on it writes to the club. */
function congratulate(stack: PageStack): void {
  const text = label('app_str_successful_business_register_popup_msg', 'Your business has been registered.');
  leadToBusiness(stack, text);
}

function leadToBusiness(stack: PageStack, text: string): void {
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
