/*
 * Answers requests about what members show of themselves and whom they have blocked. The switches
 * aren't stored as records: settingsOf builds them on request from the list of modules and the
 * keys in the member's shown list, and saving turns the records from the app back into such a
 * list. Blocking changes the member's list of ids, which the list of blocked members then resolves
 * to names.
 */
import { type Handlers, ok, page, refuse, said } from '../call';
import { membersSeed } from '../data/members';
import { type Member, privacyModules } from '../data/people';

interface Setting {
  setting_key: string;
  dynamic_setting_id: number;
  value: boolean;
  setting_field_type: string;
}

/**
 * The ids come from positions: the second switch of the first module gets 1 * 100 + 1 = 101.
 * Another order of modules or switches changes these ids, but not what is saved, as saving goes by
 * setting_key.
 */
const settingsOf = ({ shown }: Member) =>
  privacyModules.map(({ module, setting_name, switches }, index) => ({
    module,
    module_data: [
      {
        setting_name,
        setting_data: switches.map(
          (setting_key, position): Setting => ({
            setting_key,
            dynamic_setting_id: (index + 1) * 100 + position,
            value: shown.includes(setting_key),
            setting_field_type: 'switch',
          }),
        ),
      },
    ],
  }));

export const handlers: Handlers = {
  getUserDynamicSettings: ({ member }) => ok(settingsOf(member!)),
  getUserDynamicSettingsFromVisitor({ store, values }) {
    const found = store.of(membersSeed).byId(values.user_id);
    return found ? ok(settingsOf(found)) : refuse('This member is no longer there.');
  },
  'API.saveDyanmicSettings'({ member, values }) {
    const settings = values.setting_data as Setting[];
    // The new list replaces the old one. A key that the request leaves out is switched off, and so
    // is one whose value is anything but the boolean true.
    member!.shown = settings.filter(({ value }) => value === true).map(({ setting_key }) => setting_key);
    return said('Your settings have been saved.');
  },

  blockUnBlockUser({ store, member, values }) {
    const other = store.of(membersSeed).byId(values.blocked_user_id);
    if (!other || other === member) return refuse('This member can’t be blocked.');
    // The length tells which way to turn. With [4, 9] blocked, taking out 4 leaves a shorter list,
    // so 4 was blocked and [9] is kept. Taking out 7 changes nothing, so 7 goes to the front: [7,
    // 4, 9].
    const others = member!.blocked.filter((id) => id !== other.id);
    const wasBlocked = others.length < member!.blocked.length;
    member!.blocked = wasBlocked ? others : [other.id, ...others];
    return said(`${other.name} ${wasBlocked ? 'is no longer blocked' : 'is blocked now'}.`);
  },
  blockedUserList({ store, member, values }) {
    const { byId } = store.of(membersSeed);
    // Ids without a member are dropped before the list is cut into pages, so the counts fit the
    // members that are shown.
    const blocked = member!.blocked.flatMap((id) => byId(id) ?? []);
    const { items, ...counts } = page(blocked, values.page, Number(values.limit));
    return ok(
      items.map(({ id, name }) => ({ id, name, application_id: 2, reason: 'block' })),
      counts,
    );
  },
};
