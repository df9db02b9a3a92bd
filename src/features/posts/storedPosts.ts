import { type Post, postRecord } from '@/api/posts';
import { LocalDatabase } from '@/core/LocalDatabase';
import { parse } from '@/core/record';

const database = new LocalDatabase();

function shuffled<T>(items: readonly T[]): T[] {
  return items
    .map((item) => ({ item, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);
}

/**
 * The feed's first page as it last came, in another order each time. Only the newest post keeps its place: it is on
 * view when the present page comes, and mostly leads that too.
 */
export async function readStoredPosts(): Promise<Post[]> {
  const rows = (await database.getAllPostsList()) ?? [];
  const [newest, ...others] = rows.map(({ json }) => parse(json, postRecord)).filter((post) => post !== null);
  return newest ? [newest, ...shuffled(others)] : [];
}

export async function storePosts(posts: readonly Post[]): Promise<void> {
  await database.clearPostTable();
  for (const post of posts) void database.addPostData(post.id, JSON.stringify(post));
}
