import { type Post, postRecord } from '@/api/posts';
import { LocalDatabase } from '@/core/LocalDatabase';
import { parse } from '@/core/record';
import { isRemoved } from './store';

const database = new LocalDatabase();

function shuffled<T>(items: readonly T[]): T[] {
  return items
    .map((item) => ({ item, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);
}

/**
 * Returns the first page of the feed as it was loaded last time, each time in another order. Only the newest post stays
 * first: it is on view when the new page comes, and mostly leads that, too.
 */
export async function readStoredPosts(): Promise<Post[]> {
  const rows = (await database.getAllPostsList()) ?? [];
  const [newest, ...others] = rows.map(({ json }) => parse(json, postRecord)).filter((post) => post !== null);
  return newest ? [newest, ...shuffled(others)] : [];
}

export async function storePosts(posts: readonly Post[]): Promise<void> {
  await database.clearPostTable();
  // The member may have deleted one of them by now.
  const present = posts.filter(({ id }) => !isRemoved(id));
  for (const post of present) void database.addPostData(post.id, JSON.stringify(post));
}
