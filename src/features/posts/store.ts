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

interface Sent {
  content: string;
  images: readonly File[];
  /** The highest id of all posts that were known when this one was sent. */
  newestId: number;
}
/** New posts with pictures that no list has brought back yet. */
let sent: readonly Sent[] = [];
/** The pictures of the member's new posts as the device has them, by the addresses that the back end gave them. */
const copies = new Map<string, string>();
onForgetMember(() => {
  sent = [];
  for (const copy of copies.values()) URL.revokeObjectURL(copy);
  copies.clear();
});

/** Remembers the pictures of a new post, so that its card needn't fetch them. */
export function rememberPictures(content: string, images: readonly File[]): void {
  const newestId = Math.max(...latestPosts.ids().map(Number));
  // Without any, an older post that says the same could be taken for this one.
  if (images.length > 0 && Number.isFinite(newestId)) sent = [...sent, { content, images, newestId }];
}

/** The addresses of a post's pictures: those on the device where the member has just sent them. */
export function picturesOf({ id, user, content, images }: Post): string[] {
  const isThis = (one: Sent) =>
    Number(id) > one.newestId && images.length === one.images.length && isSameText(content, one.content);
  const own = user.id === globals.userID && sent.find(isThis);
  if (own) {
    sent = sent.filter((one) => one !== own);
    images.forEach(({ full_url }, index) => {
      copies.set(full_url, URL.createObjectURL(own.images[index]!));
    });
  }
  return images.map(({ full_url }) => copies.get(full_url) ?? full_url);
}
