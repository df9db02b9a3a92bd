import { type Handlers, ok, page } from '../call';
import { postRecord, postsSeed } from '../data/posts';

export const handlers: Handlers = {
  'API.getAllPosts'({ store, origin, values }) {
    const { items, ...counts } = page(store.of(postsSeed).posts, values.page, Number(values.limit) || 10);
    return ok(
      items.map((post) => postRecord(origin, post)),
      counts,
    );
  },

  'API.getPinnedPosts': () => ok([], { total: 0, loadMore: 0 }),
};
