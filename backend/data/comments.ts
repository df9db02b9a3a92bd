import type { Served } from '../call';
import { fileUrl } from '../pictures';
import { ageOf, hoursAgo } from './age';
import { userRecord } from './members';

export interface Comment {
  id: number;
  /** Null if the author has left the club. */
  member: number | null;
  text: string;
  /** The path of its picture. */
  picture: string | null;
  created: string;
  /** Oldest first. */
  replies: Comment[];
}

const TEXTS = ['Count me in!', 'Thank you for telling us.', 'What a good idea.', 'Can I bring a friend?'];

/** Returns comments by some of the members 101 to 200, newest first. The item itself is `age` hours old. */
export const sampleComments = (item: number, count: number, first: number, age: number): Comment[] =>
  Array.from({ length: count }, (_, index) => ({
    id: item * 1000 + count - index,
    member: 101 + ((first + index * 11) % 100),
    text: TEXTS[(first + index) % TEXTS.length]!,
    picture: null,
    created: hoursAgo((age * (index + 1)) / (count + 1)),
    replies: [],
  }));

/** Adds a comment to an item. With `answered`, adds a reply to that comment. */
export function addComment(item: number, comments: Comment[], member: number, text: string, answered?: Comment): void {
  const ids = comments.flatMap(({ id, replies }) => [id, ...replies.map((reply) => reply.id)]);
  const id = Math.max(item * 1000, ...ids) + 1;
  const comment = { id, member, text, picture: null, created: new Date().toISOString(), replies: [] };
  if (answered) answered.replies.push(comment);
  else comments.unshift(comment);
}

export function commentRecord(served: Served, type: string, item: number, comment: Comment): Record<string, unknown> {
  const { id, member, text, picture, created, replies } = comment;
  return {
    id,
    application_id: 2,
    type,
    post_id: item,
    user_id: member,
    comment: text,
    created_at: created,
    updated_at: created,
    file: picture?.split('/').at(-1) ?? '',
    file_url: fileUrl(served.origin, picture) ?? '',
    created_at_diff: ageOf(created),
    user: userRecord(served, member),
    replies: replies.map((reply) => ({ ...commentRecord(served, type, item, reply), public_post_comment_id: id })),
  };
}
