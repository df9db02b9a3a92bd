/*
 * Shows and saves the details with which a group collects money. The wrappers onGroup and
 * onOwnGroup hand the group to the handlers, and the collection is stored on the group itself.
 * Reading builds a part for all members first and returns early with it, unless the creator is
 * asking. Saving builds a whole new collection and puts it in place of the former one.
 */
import { type Handlers, ok, refuse, said } from '../call';
import { collectionOf } from '../data/collections';
import { uploadsSeed } from '../files';
import { fileUrl } from '../pictures';
import { onOwnGroup } from './groupSettings';
import { onGroup } from './groups';

export const handlers: Handlers = {
  /** Returns a group's collection. Only the group's creator sees the payee's details and papers. */
  paymentDetails: onGroup((group, { member, origin }) => {
    const { collection } = group;
    if (!collection) return refuse('This group doesn’t collect money.');
    const { isApproved, fields, amounts, documents } = collection;
    const { purpose, payment_button_name, minimum_payment_amount, maximum_payment_amount } = fields;
    // The ids are derived and not stored. Group 7 gets 907, and its amounts get 9070, 9071 and so
    // on. They stay distinct between groups for up to ten amounts: an eleventh would get 9080, the
    // first id of group 8.
    const id = group.id + 900;
    const forMembers = {
      /** "0" until the club has approved the collection. */
      status: isApproved ? '1' : '0',
      purpose,
      payment_button_name,
      minimum_payment_amount,
      maximum_payment_amount,
      default_payments: amounts.map((amount, index) => ({
        id: id * 10 + index,
        group_payment_collection_detail_id: id,
        amount,
      })),
    };
    if (group.creator !== member!.id) return ok(forMembers);
    // The order of the spreads matters: forMembers comes after the stored fields, so its values
    // win where both have the same name.
    return ok({
      id,
      application_id: 2,
      site_id: group.id,
      user_id: group.creator,
      ...fields,
      ...forMembers,
      aadhar_front_fullurl: fileUrl(origin, documents.aadhar_frontside),
      aadhar_back_fullurl: fileUrl(origin, documents.aadhar_backside),
      pan_fullurl: fileUrl(origin, documents.pancard),
      organization_proof_fullurl: fileUrl(origin, documents.organization_proof),
    });
  }),

  'API.groupPaymentAdd': onOwnGroup((group, { store, values, files }) => {
    const { keep } = store.of(uploadsSeed);
    // For each document that collectionOf asks for by name, the first file sent under that name is
    // kept. A name without a file gives null.
    const collection = collectionOf(values, (name) => (files[name] ? keep(files[name][0]!) : null));
    const { upiid } = collection.fields;
    // An empty UPI id is allowed, and any other needs an @: 'asha@bank' passes, 'asha' doesn't. A
    // refusal comes before the assignment below, so the group keeps its former collection.
    if (upiid !== '' && !upiid.includes('@')) return refuse('Please check the UPI id.');
    group.collection = collection;
    return said('Your collection has been sent for review.');
  }),
};
