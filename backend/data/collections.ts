import { drawn } from '../pictures';

/** The texts of the form. The collection's record has them, too. */
const FIELDS = [
  ...(['payment_button_name', 'purpose', 'minimum_payment_amount', 'maximum_payment_amount'] as const),
  ...(['authorized_person_name', 'authorized_person_fname', 'authorized_person_lname'] as const),
  ...(['authorized_person_mobile', 'authorized_person_email', 'authorized_person_aadhar'] as const),
  ...(['authorized_person_panno', 'pan_holder_name', 'dateofbirth', 'pincode', 'bank_name', 'ifsc_code'] as const),
  ...(['account_no', 'branch_name', 'account_type', 'upiid'] as const),
];
type Fields = Record<(typeof FIELDS)[number], string>;

const DOCUMENTS = ['aadhar_frontside', 'aadhar_backside', 'pancard', 'organization_proof'] as const;
/** The paths of the papers that prove who the payee is. */
type Documents = Record<(typeof DOCUMENTS)[number], string | null>;

/** How a group collects money. */
export interface Collection {
  /** Whether the club has approved the collection. Members can pay only then. */
  isApproved: boolean;
  isEnabled: boolean;
  showsRecent: boolean;
  showsTop: boolean;
  fields: Fields;
  /** The amounts to choose from. */
  amounts: string[];
  documents: Documents;
}

const usual: Omit<Collection, 'isApproved'> = {
  isEnabled: true,
  showsRecent: true,
  showsTop: true,
  fields: {
    payment_button_name: 'Pay',
    purpose: 'What we need together',
    minimum_payment_amount: '100.00',
    maximum_payment_amount: '5000.00',
    authorized_person_name: 'Asha Patel',
    authorized_person_fname: 'Asha',
    authorized_person_lname: 'Patel',
    authorized_person_mobile: '9876543210',
    authorized_person_email: 'asha@example.com',
    authorized_person_aadhar: '234567890123',
    authorized_person_panno: 'ABCDE1234F',
    pan_holder_name: 'Asha Patel',
    dateofbirth: '07/05/1986',
    pincode: '380009',
    bank_name: 'Bank of the Old Town',
    ifsc_code: 'SAMP0001234',
    account_no: '001122334455',
    branch_name: 'Navrangpura',
    account_type: '0',
    upiid: 'craftschool@sample',
  },
  amounts: ['100', '500'],
  documents: {
    aadhar_frontside: drawn('view', 'Identity card, front'),
    aadhar_backside: drawn('view', 'Identity card, back'),
    pancard: '/files/document/pan-card.pdf',
    organization_proof: drawn('view', 'Registration of the fund'),
  },
};

type Told = Partial<Omit<Collection, 'fields'>> & { fields: Partial<Fields> };

/** Returns a collection. What `told` leaves out is as usual. */
export const makeCollection = ({ fields, ...told }: Told): Collection => ({
  ...structuredClone(usual),
  isApproved: true,
  ...told,
  fields: { ...usual.fields, ...fields },
});

/**
 * Returns a new collection from the values of the form. `keep` stores a file, and returns its path. The club still has
 * to approve the collection.
 */
export function collectionOf(values: Record<string, unknown>, keep: (name: string) => string | null): Collection {
  const told = (name: string) => String(values[name] ?? '');
  return {
    isApproved: false,
    isEnabled: told('is_payment_enable') === '1',
    showsRecent: told('is_recent_payees_donors') === '1',
    showsTop: told('is_top_payees_donors') === '1',
    fields: Object.fromEntries(FIELDS.map((name) => [name, told(name)])) as Fields,
    amounts: Object.keys(values)
      .filter((name) => /^default_payments\[\d+\]\[amount\]$/.test(name))
      .map(told),
    documents: Object.fromEntries(DOCUMENTS.map((name) => [name, keep(name)])) as Documents,
  };
}
