/*
 * Lists a rewards screen without typed input, keyed by its path.
 */
import type { Forms } from '@/testing/forms';

export const forms: Forms = {
  'claim/ClaimOfferSuccessPage.tsx': 'nothing is typed',
};
