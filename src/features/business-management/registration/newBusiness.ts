import type { Address } from '@/components/pincode';
import { Pref, storedText } from '@/core/Pref';
import { textOf } from '@/core/record';

/** A business as the registration's form holds it. */
export interface NewBusiness {
  name: string;
  /** Those of the member, who can't change them here. */
  country_code: string;
  mobile: string;
  email_id: string;
  address: string;
  description: string;
  place: Address;
}

/** It starts at the place where the member lives. */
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
