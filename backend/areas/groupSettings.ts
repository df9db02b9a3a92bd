/*
 * Creates groups and lets their creators change them, renew the code or ask for deletion. Both
 * forms take the same path: settingsOf turns the sent texts into settings, and problemWith checks
 * them before the group is added or changed. A change works on the stored group itself, so it
 * shows in the next request. Everything but creation goes through onOwnGroup, which turns away
 * members other than the creator.
 */
import { type Handlers, type Received, type Reply, refuse, said } from '../call';
import { newCode } from '../data/codes';
import { type Group, groupCategories, groupsSeed } from '../data/groups';
import { uploadsSeed } from '../files';
import { same, text } from '../values';
import { onGroup } from './groups';
import { kept } from './ownBusiness';

/**
 * Limits the groups of one creator that aren't approved yet. With two waiting, a third is refused.
 */
const MOST_WAITING = 2;

/** Returns the settings that both forms send. Only private groups have rules for joining. */
function settingsOf({ store, values, files }: Received, stored?: Group) {
  // Form values are strings, and some switches send 'true' while others send '1', so each
  // comparison must match its own field.
  const isPrivate = values.visibility === 'true';
  const wantsCode = isPrivate && values.is_security_code === '1';
  // A private group has a code even if it doesn't ask for one. Saving keeps the stored code, so
  // codes already handed out go on working; a public group has an empty one.
  return {
    name: text(values.name).trim(),
    category: groupCategories.find(({ id }) => id === Number(values.asset_type_id))?.name ?? '',
    description: text(values.description),
    visibility: isPrivate ? ('Private' as const) : ('Public' as const),
    takesRequests: isPrivate && values.is_enable_request === 'true',
    isModerated: isPrivate && values.is_post_moderate === '1',
    wantsDocument: isPrivate && values.is_user_document_required === '1',
    code: isPrivate ? stored?.code || newCode() : '',
    wantsCode,
    question: wantsCode ? text(values.dynamic_field_label) : '',
    hasCards: values.is_idcard_enable === '1',
    logo: store.of(uploadsSeed).keep(files.logo![0]!),
  };
}

/** Returns a refusal if the group lacks something, or has the name of another one. Otherwise false. */
function problemWith({ store }: Received, { name, category }: Pick<Group, 'name' | 'category'>, stored?: Group) {
  // An unknown category id has become an empty name in settingsOf and is refused here too.
  if (name === '' || category === '') return refuse('A group needs a name and a category.', { status: 2 });
  // The stored group is left out of the search, otherwise saving it under its present name would
  // be refused.
  const isTaken = store.of(groupsSeed).groups.some((group) => group !== stored && same(group.name, name));
  return isTaken && refuse('A group of this name exists already.', { status: 2 });
}

/** Returns a handler for changes to a group, which only its creator can make. */
export const onOwnGroup = (change: (group: Group, received: Received) => Reply) =>
  onGroup((group, received) =>
    group.creator === received.member!.id ? change(group, received) : refuse('Only its creator can change this group.'),
  );

export const handlers: Handlers = {
  createSite(received) {
    const { store, member, files } = received;
    const { groups, add } = store.of(groupsSeed);
    // This comes before the form is read. Approved groups don't count towards the limit.
    if (groups.filter(({ creator, isApproved }) => creator === member!.id && !isApproved).length >= MOST_WAITING) {
      return refuse('You have exceeded the maximum limit for group create');
    }
    const settings = settingsOf(received);
    const problem = problemWith(received, settings);
    if (problem) return problem;
    // Covers are kept only now, after the check, so a refused form doesn't store any.
    const { id } = add(member!, { ...settings, covers: kept(received, files['images[]']) });
    return said('Your group has been sent to the club.', { id });
  },

  createOrUpdateSite: onOwnGroup((group, received) => {
    const { values, files } = received;
    const settings = settingsOf(received, group);
    const problem = problemWith(received, settings, group);
    if (problem) return problem;
    // This has to come before the assignment below, which overwrites the old visibility.
    if (group.visibility === 'Private' && settings.visibility === 'Public') {
      return refuse('A private group can’t become public.');
    }
    // Covers whose ids are listed here are dropped, the rest keep their order, and new ones follow
    // at the end.
    const deleted: unknown[] = JSON.parse(text(values.delete_image_ids));
    // Changes the group in place, and fields that the form doesn't name, such as members and
    // creator, stay. The arguments are evaluated first, so socials that aren't valid JSON throw
    // before anything on the group changes. A location_id of 0 or one that isn't a number becomes
    // null.
    Object.assign(group, settings, {
      link: text(values.link),
      socials: JSON.parse(text(values.socials)),
      contact: {
        name: text(values.contact_name),
        mobile_no: text(values.mobile_no),
        address: text(values.address),
        location_id: Number(values.location_id) || null,
      },
      covers: [...group.covers.filter(({ id }) => !deleted.includes(id)), ...kept(received, files['images[]'])],
    });
    return said('The group has been saved.', { id: group.id });
  }),

  generateInvitationCode: onOwnGroup((group) => {
    // Replaces the code without touching wantsCode, so a group that doesn't ask for a code still
    // doesn't.
    group.code = newCode();
    return { ...said('The old code doesn’t work any more.'), code: group.code };
  }),

  /** Asks the club to delete the group. */
  removeGroupRequest: onOwnGroup((group, { values }) => {
    // The stored reason also marks that deletion was asked for, and getSite derives
    // is_delete_request from it.
    if (group.deleteReason) return refuse('You have asked for this already.');
    group.deleteReason = text(values.reason);
    return said('Your request has been sent. The club will look at it soon.');
  }),
};
