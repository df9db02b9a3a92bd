import { useEffect } from 'react';
import { ask } from '@/api/ask';
import { type Post, postDetails } from '@/api/posts';
import { LocalDatabase } from '@/core/LocalDatabase';
import { Observable } from '@/core/observable';
import { Refresh } from '@/core/Refresh';

/** Does to any posts what has become of one of them. */
export type PostEdit = (posts: readonly Post[]) => Post[];

const edits = new Observable<PostEdit>((posts) => [...posts]);
const database = new LocalDatabase();

/** Whatever shows posts follows what becomes of them elsewhere: `usePostEdits(list.change)`. */
export function usePostEdits(follow: (edit: PostEdit) => void): void {
  useEffect(() => edits.subscribe(follow), [follow]);
}

/** Shows a change of a post wherever it stands. */
export const changePost = (id: string, changes: Partial<Post>): void =>
  edits.set((posts) => posts.map((post) => (post.id === id ? { ...post, ...changes } : post)));

/** Takes a post away wherever it stands, also from what the device keeps. */
export function removePost(id: string): void {
  edits.set((posts) => posts.filter((post) => post.id !== id));
  database.deletePost(id).catch(() => {});
}

export const loadPost = async (id: string): Promise<Post> => (await ask(postDetails, { post_id: id })).data;

/** Raised when a group has got a post that waited for its creator. */
export const acceptedRefresh = new Refresh();
