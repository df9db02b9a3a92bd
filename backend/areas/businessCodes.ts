/*
 * Builds the address of a business page from its slug and id, and returns it with the address of a
 * picture drawn from it.
 */
import { type Handlers, ok } from '../call';
import { drawn } from '../pictures';
import { own } from './ownBusiness';

export const handlers: Handlers = {
  'API.generateQrCode': own(({ id, business_slug }, { origin }) => {
    const business_url = `${origin}/business/${business_slug}?business_id=${id}`;
    return ok({ url: origin + drawn('code', business_url), business_url });
  }),
};
