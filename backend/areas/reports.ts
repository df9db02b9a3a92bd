import { type Handlers, ok, type Received, refuse, said } from '../call';
import { type OwnText, textIn } from '../texts';

/** What can be reported, with the number of its type and the possible reasons. */
const KINDS: Record<string, [assetType: number, ...reasons: OwnText[]]> = {
  site: [
    1,
    'The address or the number is wrong',
    'It has closed',
    'The pictures show something else',
    'It pretends to be another business',
    'It cheats its customers',
  ],
  group: [
    2,
    'Its posts have nothing to do with its name',
    'It spreads hate or violence',
    'It collects money for nothing',
    'It is there twice',
    'Something else',
  ],
  news: [3, 'It isn’t true', 'It is out of date', 'It is advertising', 'It is copied', 'Something else'],
  post: [6, 'It is advertising', 'It isn’t true', 'It insults somebody', 'It shows too much', 'Something else'],
  user: [
    7,
    'This isn’t their real name',
    'They pester me',
    'They insult others',
    'They ask for money',
    'Something else',
  ],
};

/**
 * Returns the reasons to report something. The app asks by the number of a type for businesses, places and persons, and
 * with an empty number for news.
 */
function reasons({ values, lang }: Received) {
  const type = values.asset_type_id === '' ? 'news' : (values.type ?? 'site');
  const [usual, ...texts] = KINDS[String(type).toLowerCase()]!;
  const asset_type_id = Number(values.asset_type_id) || usual;
  return ok(
    texts.map((text, index) => ({ id: asset_type_id * 10 + index, asset_type_id, reason: textIn(lang, text) })),
  );
}

const reportsSeed = () => new Set<string>();

function report({ store, member, values }: Received) {
  const reports = store.of(reportsSeed);
  const thing = `${member!.id} ${values.type ?? 'post'} ${values.entity_id ?? values.post_id}`;
  if (reports.has(thing)) return refuse('You have already reported this.');
  reports.add(thing);
  return said('Thank you. The club will look into it.');
}

export const handlers: Handlers = {
  getReasonsByEntityType: reasons,
  getReasonsByEntityTypeGroup: reasons,
  'API.getReasonsByEntityType': reasons,
  reportEntityGroup: report,
  reportPostGroup: report,
  'API.reportPost': report,
};
