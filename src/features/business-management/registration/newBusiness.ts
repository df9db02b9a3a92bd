import type { Address } from '@/components/pincode';
import { Pref, storedText } from '@/core/Pref';
import { textOf } from '@/core/record';

/** A business as the registration's form holds it. */
export interface NewBusiness {
  name: string;
  /** The member's own number, which can't be changed here. */
  country_code: string;
  mobile: string;
  email_id: string;
  address: string;
  description: string;
  place: Address;
}

/** Returns an empty business at the place where the member lives. */
export async function newBusiness(): Promise<NewBusiness> {
  const { country_code, phone, country, state, district, city } = await Pref.getUserData();
  return {
    name: '',
    country_code: textOf(country_code),
    mobile: textOf(phone),
    email_id: '',
    address: '',
    description: '',
    place: {
      pincode: await storedText(Pref.pincode),
      country: textOf(country),
      state: textOf(state),
      district: textOf(district),
      city: textOf(city),
      location_id: '',
    },
  };
}
