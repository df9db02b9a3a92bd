import { type Handlers, ok, page } from '../call';
import { postRecord, postsSeed } from '../data/posts';

export const handlers: Handlers = {
  'API.getAllPosts'(received) {
    const { store, values } = received;
    const { items, ...counts } = page(store.of(postsSeed).posts, values.page, Number(values.limit) || 10);
    return ok(
      items.map((post) => postRecord(received, post)),
      counts,
    );
  },

  'API.getPinnedPosts': () => ok([], { total: 0, loadMore: 0 }),
};
