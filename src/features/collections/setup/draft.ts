import type { PaymentData } from '@/api/payments';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { bit } from '@/core/record';
import { fetchDocument, fileNameIn } from '@/platform/pictureFiles';
import { boundOf } from '../amounts';

/** A document: the file that the member picked, or the address of the saved one. Empty for none. */
export type Paper = File | string;

export interface Papers {
  aadhar_frontside: Paper;
  aadhar_backside: Paper;
  pancard: Paper;
  organization_proof: Paper;
}

/** What the group's page shows of the collection. */
interface Switches {
  is_payment_enable: boolean;
  is_recent_payees_donors: boolean;
  is_top_payees_donors: boolean;
}

/** All that the four steps of the setup hold until it is sent. */
export interface PaymentCollection extends PaymentData, Papers, Switches {
  /** The default amount that is being typed. */
  typed_amount: string;
  confirmed_account_no: string;
}

export const STEPS = { cause: 0, beneficiary: 1, documents: 2, review: 3 };

export interface StepProps {
  value: PaymentCollection;
  onChange: (part: Partial<PaymentCollection>) => void;
}

export const SAVINGS_ACCOUNT = 'Savings Account';

/** Returns the draft that the setup begins with. For a new collection, `saved` has only empty texts. */
export const draftOf = (saved: PaymentData, group: Switches): PaymentCollection => ({
  ...saved,
  is_payment_enable: group.is_payment_enable,
  is_recent_payees_donors: group.is_recent_payees_donors,
  is_top_payees_donors: group.is_top_payees_donors,
  minimum_payment_amount: boundOf(saved.minimum_payment_amount),
  maximum_payment_amount: boundOf(saved.maximum_payment_amount),
  // The back end has "0" for no type, too.
  account_type: Number(saved.account_type) === 0 ? SAVINGS_ACCOUNT : saved.account_type,
  aadhar_frontside: saved.aadhar_front_fullurl,
  aadhar_backside: saved.aadhar_back_fullurl,
  pancard: saved.pan_fullurl,
  organization_proof: saved.organization_proof_fullurl,
  typed_amount: '',
  confirmed_account_no: saved.account_no,
});

/**
 * Values that belong together: the account, each proof, and the amounts. Pictures of proofs get new addresses with each
 * save, so nothing tells whether another device has changed one: only those that were chosen here may be sent.
 */
export const TOGETHER = [
  ['bank_name', 'ifsc_code', 'account_no', 'confirmed_account_no', 'branch_name', 'account_type'],
  ['authorized_person_aadhar'],
  ['authorized_person_panno', 'pan_holder_name'],
  ['minimum_payment_amount', 'maximum_payment_amount', 'default_payments', 'typed_amount'],
] as const;

/** Returns what members read of a group of `TOGETHER`. */
export const toldOf = (collection: PaymentCollection, group: readonly (keyof PaymentCollection)[]): string =>
  group
    .filter((key) => key !== 'confirmed_account_no')
    .map((key) => String(collection[key]))
    .filter(Boolean)
    .join(', ');

export const nameOf = (paper: Paper): string => (typeof paper === 'string' ? fileNameIn(paper) : paper.name);

export const paperNames = (): Record<keyof Papers, string> => ({
  aadhar_frontside: label('app_str_front_side_of_aadhar_card', 'Front side of Aadhar Card'),
  aadhar_backside: label('app_str_front_back_of_aadhar_card', 'Back side of Aadhar Card'),
  pancard: label('app_str_pan_card', 'PAN Card'),
  organization_proof: label('app_str_orgaization_proof', 'Organization Proof'),
});

/** Thrown if a saved document can't be fetched, and so can't be sent again. */
export class MissingPaper extends Failure {}

/** Copies of saved documents, by their addresses. */
export type Copies = Map<Paper, File>;

/** Returns the draft with copies in place of saved documents, as far as there are any. */
export const withCopies = (draft: PaymentCollection, copies: Copies): PaymentCollection => ({
  ...draft,
  aadhar_frontside: copies.get(draft.aadhar_frontside) ?? draft.aadhar_frontside,
  aadhar_backside: copies.get(draft.aadhar_backside) ?? draft.aadhar_backside,
  pancard: copies.get(draft.pancard) ?? draft.pancard,
  organization_proof: copies.get(draft.organization_proof) ?? draft.organization_proof,
});

async function fileOf(draft: PaymentCollection, name: keyof Papers, copies: Copies): Promise<File> {
  const paper = draft[name];
  if (typeof paper !== 'string') return paper;
  const copy =
    copies.get(paper) ??
    (await fetchDocument(paper).catch(() => {
      const reason = label('app_str_document_not_loaded', 'The document could not be loaded');
      throw new MissingPaper(`${paperNames()[name]}: ${reason}`);
    }));
  copies.set(paper, copy);
  return copy;
}

/** Returns all documents as files: the back end wants the saved ones again, too. */
export async function filesOf(draft: PaymentCollection, copies: Copies) {
  const [aadhar_frontside, aadhar_backside, pancard, organization_proof] = await Promise.all([
    fileOf(draft, 'aadhar_frontside', copies),
    fileOf(draft, 'aadhar_backside', copies),
    fileOf(draft, 'pancard', copies),
    draft.organization_proof === '' ? null : fileOf(draft, 'organization_proof', copies),
  ]);
  return { aadhar_frontside, aadhar_backside, pancard, organization_proof };
}

/** Returns the collection without its documents, as the back end wants it. */
export const collectionToSend = (site_id: string, draft: PaymentCollection) => ({
  ...draft,
  site_id,
  is_payment_enable: bit(draft.is_payment_enable),
  is_recent_payees_donors: bit(draft.is_recent_payees_donors),
  is_top_payees_donors: bit(draft.is_top_payees_donors),
  default_payments: draft.default_payments.map((amount) => ({ amount })),
});
