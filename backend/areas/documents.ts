import { type Handlers, ok, refuse } from '../call';
import { isAmong, roleOf } from '../data/groups';
import { userRecord } from '../data/members';
import { drawn } from '../pictures';
import { onGroup } from './groups';

/** The picture behind the card that Sunday Walkers gives to new members. */
const WELCOME = {
  group: 6,
  id: 41,
  doc_name: 'welcome.svg',
  document_type: 'document',
  template_subtype: 'joinGroupTemplate',
  type: 'group',
  path: drawn('view', 'Sunday morning'),
};

export const handlers: Handlers = {
  getBusinessDoc({ origin, values }) {
    const { group, path, ...template } = WELCOME;
    const isWanted = Number(values.business_id) === group && values.template_subtype === template.template_subtype;
    const record = { ...template, front_full_url: origin + path, back_full_url: origin + path };
    return ok(isWanted ? [record] : [], { total: Number(isWanted), loadMore: 0 });
  },

  getGroupUserIdCard: onGroup((group, received) => {
    const { origin, member } = received;
    if (!isAmong(group.members, member!)) return refuse('Only members have a card of this group.');
    const { singlebusiness, ...user } = userRecord(received, member!.id)!;
    const { city, state, district, country } = member!;
    return ok({
      role_name: roleOf(group, group.members.find((one) => one.member === member!.id)!),
      user_qr_code: null,
      business_id: singlebusiness?.id ?? null,
      business_name: singlebusiness?.name ?? null,
      user: { ...user, city, state, district, country },
      site: {
        id: group.id,
        name: group.name,
        description: group.description,
        logo: group.logo && origin + group.logo,
      },
    });
  }),
};
