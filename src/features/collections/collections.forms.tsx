import type { Forms } from '@/testing/forms';
import { AddGeneralDetails } from './setup/AddGeneralDetails';

export const forms: Forms = {
  'setup/AddGeneralDetails.tsx': {
    open: () => <AddGeneralDetails groupId="32" hasCollection />,
    steps: [
      {
        turn: {
          'Show recent payee donors': 'is_recent_payees_donors: 1 → 0',
          'Show top payee donors': 'is_top_payees_donors: 1 → 0',
          'Enable group payment': 'is_payment_enable: 1 → 0',
        },
        press: 'Next',
      },
      { turn: { 'Account Type *': 'account_type: Savings Account → Current Account' }, press: 'Next' },
      { press: 'Review' },
      { press: 'Save Payment Details' },
    ],
    edits: ['Payment Button Name *', 'Purpose of Collecting funds *'],
    sends: 'saveGroupPaymentInfo',
  },
  'paying/PayFrequentlyScreen.tsx': 'an amount is soon typed again',
  'paying/PayGroupScreen.tsx': 'an amount is soon typed again',
};
