import { useEffect, useEffectEvent } from 'react';
import { ask } from '@/api/ask';
import { latestPosts, type Post, postDetails } from '@/api/posts';
import { LocalDatabase } from '@/core/LocalDatabase';
import { Observable } from '@/core/observable';
import { Refresh } from '@/core/Refresh';

/** The post that was removed last. */
const removed = new Observable({ id: '' });
const database = new LocalDatabase();

/** The post as it is now: cards draw it so, whichever list it comes from. */
export const usePost = latestPosts.useOne;

/** Shows a change of a post wherever it stands. */
export const changePost = (id: string, changes: Partial<Post>): void => latestPosts.keep([{ ...changes, id }]);

/** Calls back with the id of each post that is removed: whatever lists posts takes it off. */
export function useRemovedPosts(takeOff: (id: string) => void): void {
  const onRemoved = useEffectEvent(takeOff);
  useEffect(() => removed.subscribe(({ id }) => onRemoved(id)), []);
}

/** Takes a post away wherever it stands, also from what the device keeps. */
export function removePost(id: string): void {
  removed.set({ id });
  database.deletePost(id).catch(() => {});
}

export const loadPost = async (id: string): Promise<Post> => (await ask(postDetails, { post_id: id })).data;

/** Raised when a group has got a post that waited for its creator. */
export const acceptedRefresh = new Refresh();
