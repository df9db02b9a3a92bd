import type { BusinessDataList } from '@/api/businesses';
import { InfoButton } from '@/components/dialogs/InfoButton';
import { SocialBusinessPincode } from '@/components/pincode';
import { label } from '@/core/LanguageLabels';
import { textOf } from '@/core/record';
import { starred } from '@/core/starred';
import { type DraftProps, Fixed, Line } from './fields';
import { emailProblem, placeProblems } from './problems';

function mobileOf({ country_code, mobile }: BusinessDataList): string {
  const number = textOf(mobile);
  return number && !number.includes('+') ? `${textOf(country_code)} ${number}` : number;
}

/** The fields for the name of the business, and for how one reaches it. */
export function ContactFields({ business, ...form }: DraftProps & { business: BusinessDataList }) {
  const { place } = form.draft;
  return (
    <>
      <Line
        {...form}
        name="name"
        labelText={starred(label('app_str_business_name', 'Business name'))}
        customValidator={(name) =>
          name === '' && label('app_str_empty_business_name_error', 'Please enter the business name')
        }
      />
      <Fixed
        text={mobileOf(business)}
        labelText={label('app_str_mobile_number', 'Mobile number')}
        actionWidget={
          <InfoButton text={label('app_str_info_telephone_number', 'The number under which customers can reach you')} />
        }
      />
      <SocialBusinessPincode
        value={place}
        onChange={(changed) => form.change({ place: changed })}
        problems={(typed) => placeProblems(typed, form.start.place)}
      />
      <Line
        {...form}
        name="phone"
        labelText={label('app_str_edit_business_telephone_number', 'Telephone number')}
        actionWidget={
          <InfoButton
            text={label('app_str_info_second_number', 'Customers see this number only if there is no mobile number')}
          />
        }
        inputMode="tel"
      />
      <Line
        {...form}
        name="email_id"
        labelText={label('app_str_business_email', 'E-mail')}
        inputMode="email"
        customValidator={emailProblem}
      />
      <Line
        {...form}
        name="description"
        labelText={label('app_str_business_description', 'Description')}
        minLines={4}
        maxLines={100}
        autoCapitalize="sentences"
        enterKeyHint="enter"
      />
    </>
  );
}
