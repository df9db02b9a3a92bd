/*
 * Offers letter templates to those who run groups, records the letters they write and sends a
 * letter as a picture in the chat. A template belongs to one group or, if its group is null, to
 * all of them. Recording and sending are separate requests, and neither looks at what the other
 * has done. Names and descriptions are given in the language of the request.
 */
import { type Handlers, ok, type Received, type Reply, refuse, said } from '../call';
import { chatSeed } from '../data/chat';
import { type Group, groupsSeed, isRunBy } from '../data/groups';
import { type LetterTemplate, lettersSeed } from '../data/letters';
import { membersSeed } from '../data/members';
import { uploadsSeed } from '../files';
import { type OwnText, textIn } from '../texts';
import { text } from '../values';
import { onGroup } from './groups';

/**
 * Shared by `forManagers` and by `templateDetails`, which is asked without a group and so can't
 * use that wrapper.
 */
const notAllowed = () => refuse('Only managers can write letters for the group.');

/**
 * `onGroup` finds the group first; the answer runs only for somebody who runs that very group.
 */
const forManagers = (answer: (group: Group, received: Received) => Reply) =>
  onGroup((group, received) => (isRunBy(group, received.member!) ? answer(group, received) : notAllowed()));

const templateRecord = ({ lang }: Received, { id, name, description }: LetterTemplate) => ({
  id,
  name: textIn(lang, name),
  description: textIn(lang, description),
});

/** Whether the member can use a template. Those for all groups are for everybody who runs one. */
const isUsedBy = ({ store, member }: Received, { group }: LetterTemplate) =>
  store.of(groupsSeed).groups.some((one) => (group === null || group === one.id) && isRunBy(one, member!));

/**
 * The ids in the reply are the positions in this list, counted from 1. New entries belong at the
 * end if the others are to keep their ids.
 */
const VARIABLES: [name: string, about: OwnText][] = [
  ['[USERNAME]', 'Whom the letter is for'],
  ['[GROUP]', 'The name of the group'],
  ['[DATE]', 'The day on which it is written'],
];

export const handlers: Handlers = {
  templateList: forManagers(({ id }, received) => {
    const { templates } = received.store.of(lettersSeed);
    // Null picks the templates for all groups, an id those of that group alone.
    const of = (group: number | null) =>
      templates.filter((one) => one.group === group).map((one) => templateRecord(received, one));
    return ok({ masterTemplaes: of(null), myTemplaes: of(id) });
  }),

  templateDetails(received) {
    const template = received.store.of(lettersSeed).find(received.values.template_id);
    if (!template) return refuse('This letter is no longer there.');
    // Without a group in the request, the right comes from the template: one of group 3 needs
    // somebody who runs group 3, one for all groups somebody who runs any group.
    if (!isUsedBy(received, template)) return notAllowed();
    return ok({
      ...templateRecord(received, template),
      application_id: 2,
      user_id: null,
      content: template.html(received.lang),
      status: 1,
      is_master_template: Number(template.group === null),
      created_at: '2024-02-05T08:00:00.000000Z',
      updated_at: '2024-02-05T08:00:00.000000Z',
    });
  },

  masterVariablesList: ({ lang }) =>
    ok(
      VARIABLES.map(([variables, about], index) => ({
        id: 1 + index,
        type: 'group',
        variables,
        description: textIn(lang, about),
      })),
    ),

  saveOrUpdateTemplateTransaction: forManagers((group, { store, member, values }) => {
    // This only records the letter. The addressee hears nothing until `sendMessageFromLetter` is
    // called.
    store.of(lettersSeed).written.push({
      template: Number(values.template_id),
      group: group.id,
      author: member!.id,
      addressee: Number(values.user_id),
      html: text(values.content),
    });
    return ok();
  }),

  sendMessageFromLetter({ store, member, values, files }) {
    const addressee = store.of(membersSeed).byId(values.user_id);
    if (!addressee) return refuse('This member is no longer there.');
    // Both refusals come before the picture is kept, so no upload is stored for a letter that
    // isn't sent.
    if (addressee.blocked.includes(member!.id)) return refuse('This member takes no messages from you.');
    // Takes the first file under `image_file` and requires that there is one.
    const picture = store.of(uploadsSeed).keep(files.image_file![0]!);
    store.of(chatSeed).write(member!.id, addressee.id, text(values.message), { picture });
    return said(`${addressee.name} gets your letter.`);
  },
};
