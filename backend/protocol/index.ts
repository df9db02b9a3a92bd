import type { Call } from '../call';
import { accounts } from './accounts';
import { businesses } from './businesses';
import { chat } from './chat';
import { directory } from './directory';
import { documents } from './documents';
import { events } from './events';
import { groupPage } from './groupPage';
import { groups } from './groups';
import { jobs } from './jobs';
import { letters } from './letters';
import { marketplace } from './marketplace';
import { news } from './news';
import { payments } from './payments';
import { posts } from './posts';
import { profile } from './profile';
import { rewards } from './rewards';
import { school } from './school';
import { surveys } from './surveys';
import { village } from './village';

/** What the back end understands. Written from the protocol, not from the app's own table. */
export const protocol: Call[] = [
  ...accounts,
  ...profile,
  ...directory,
  ...businesses,
  ...groups,
  ...groupPage,
  ...documents,
  ...letters,
  ...school,
  ...surveys,
  ...events,
  ...payments,
  ...news,
  ...jobs,
  ...rewards,
  ...posts,
  ...marketplace,
  ...village,
  ...chat,
];
