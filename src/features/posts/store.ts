import { useEffect, useEffectEvent } from 'react';
import { ask } from '@/api/ask';
import { isSameText } from '@/api/isSameText';
import { latestPosts, type Post, postDetails } from '@/api/posts';
import { globals } from '@/core/globals';
import { LocalDatabase } from '@/core/LocalDatabase';
import { onForgetMember } from '@/core/memberValue';
import { Observable } from '@/core/observable';
import { Refresh } from '@/core/Refresh';

/** The post that was removed last. */
const removed = new Observable({ id: '' });
/** The ids of all posts that were removed since the start. */
const removedIds = new Set<string>();
const database = new LocalDatabase();

/** Returns a post with its newest values, whichever list it comes from. */
export const usePost = latestPosts.useOne;

/** Changes a post wherever it is shown. */
export const changePost = (id: string, changes: Partial<Post>): void => latestPosts.keep([{ ...changes, id }]);

/** Calls `takeOff` with the id of each post that is removed. Every list of posts needs this. */
export function useRemovedPosts(takeOff: (id: string) => void): void {
  const onRemoved = useEffectEvent(takeOff);
  useEffect(() => removed.subscribe(({ id }) => onRemoved(id)), []);
}

/** Removes a post from all lists, and from the device. */
export function removePost(id: string): void {
  removedIds.add(id);
  removed.set({ id });
  database.deletePost(id).catch(() => {});
}

export const isRemoved = (id: string): boolean => removedIds.has(id);

export const loadPost = async (id: string): Promise<Post> => (await ask(postDetails, { post_id: id })).data;

/** Raised when the creator of a group has accepted a post that waited for them. */
export const acceptedRefresh = new Refresh();

interface Sent {
  content: string;
  images: readonly File[];
  /** The highest id of all posts that were known when this one was sent. */
  newestId: number;
}
/** The last new post with pictures, until a list brings it. */
let sent: Sent | null = null;
/**
 * The addresses of pictures on this device, by those that the back end has given them. They belong to the member's new
 * posts.
 */
const copies = new Map<string, string>();
onForgetMember(() => {
  removedIds.clear();
  sent = null;
  for (const copy of copies.values()) URL.revokeObjectURL(copy);
  copies.clear();
});

/** Remembers the pictures of a new post, so that its card needn't fetch them. */
export function rememberPictures(content: string, images: readonly File[]): void {
  const newestId = Math.max(...latestPosts.ids().map(Number));
  // If no post is known, an older one with the same text could be taken for this one.
  sent = images.length > 0 && Number.isFinite(newestId) ? { content, images, newestId } : null;
}

/**
 * Returns the addresses of a post's pictures. If the member has just sent them, these lead to the files on the device.
 */
export function picturesOf({ id, user, content, images }: Post): string[] {
  const isSent =
    sent !== null &&
    user.id === globals.userID &&
    Number(id) > sent.newestId &&
    images.length === sent.images.length &&
    isSameText(content, sent.content);
  if (isSent) {
    for (const [index, { full_url }] of images.entries()) {
      copies.set(full_url, URL.createObjectURL(sent!.images[index]!));
    }
    sent = null;
  }
  return images.map(({ full_url }) => copies.get(full_url) ?? full_url);
}
