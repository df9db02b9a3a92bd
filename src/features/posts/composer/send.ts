import { ask } from '@/api/ask';
import { uploadNewGroupPost } from '@/api/groupPosts';
import { updateGroupPostWithDoc, uploadNewPost } from '@/api/posts';
import { isOffline } from '@/api/transport';
import { Failure, failureText } from '@/core/failures';
import { GivenUp } from '@/core/GivenUp';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { homeFeedRefresh } from '@/features/dashboard/shared';
import { changePost, loadPost, rememberPictures } from '../store';
import type { Draft } from './draft';

/** A draft with all files loaded. */
export interface Complete extends Omit<Draft, 'pictures' | 'documents'> {
  images: File[];
  document: File | null;
}

const contentOf = ({ text, category, link, images, document }: Complete) => ({
  title: text,
  content: text,
  category: category || 'General',
  external_link: link,
  images,
  document,
});

const forGroup = ({ privacy, tagged }: Complete) => ({
  group_post_privacy: privacy,
  taggedUserIds: tagged.map(({ id }) => id),
});

export async function publish(post: Complete): Promise<void> {
  const { message } = await ask(uploadNewPost, contentOf(post));
  rememberPictures(post.text, post.images);
  MyApp.showSuccess(message);
  homeFeedRefresh.raise();
}

/**
 * Posts into the groups one by one, and removes those that have got the post from `groups`: another try then goes to
 * the others only. If one group refuses, the next ones get it all the same.
 */
export async function publishInGroups(groups: Set<string>, post: Complete, isActive = true): Promise<void> {
  const total = groups.size;
  const status = isActive ? 'draft' : 'active';
  const messages: string[] = [];
  let failure: unknown;
  for (const site_id of groups) {
    try {
      const { message } = await ask(uploadNewGroupPost, { ...contentOf(post), ...forGroup(post), site_id, status });
      // No list brings a post that waits: its pictures would be taken for those of the next one.
      if (!isActive) rememberPictures(post.text, post.images);
      messages.push(textOf(message));
      groups.delete(site_id);
    } catch (error) {
      if (error instanceof GivenUp) throw error;
      failure ??= error;
      if (isOffline(error)) break;
    }
  }
  if (groups.size > 0) throw messages.length === 0 ? failure : partly(messages.length, total, failure);
  for (const message of messages) MyApp.showSuccess(message);
}

function partly(count: number, total: number, reason: unknown): Failure {
  const reached = label('app_str_posted_in_some_groups', 'Posted in {count} of {total} groups.')
    .replace('{count}', String(count))
    .replace('{total}', String(total));
  return new Failure(`${reached} ${failureText(reason)}`);
}

export async function saveChanges(post_id: string, post: Complete): Promise<void> {
  await ask(updateGroupPostWithDoc, { post_id, ...contentOf(post), ...forGroup(post) });
  MyApp.showSuccess(label('app_str_post_edited', 'Post edited successfully'));
  const { category, content, external_link } = contentOf(post);
  changePost(post_id, { category, content, external_link });
  // The back end gives new files their addresses, so the post is loaded once more.
  loadPost(post_id).catch(() => {});
}
