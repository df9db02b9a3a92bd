import type { Call } from '../call';
import { accounts } from './accounts';
import { businesses } from './businesses';
import { chat } from './chat';
import { directory } from './directory';
import { events } from './events';
import { groups } from './groups';
import { jobs } from './jobs';
import { marketplace } from './marketplace';
import { news } from './news';
import { payments } from './payments';
import { posts } from './posts';
import { profile } from './profile';
import { rewards } from './rewards';
import { village } from './village';

/** What the back end understands. Written from the protocol, not from the app's own table. */
export const protocol: Call[] = [
  ...accounts,
  ...profile,
  ...directory,
  ...businesses,
  ...groups,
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
