import { type ReactNode, useCallback } from 'react';
import { ask } from '@/api/ask';
import { type Post, postDetails } from '@/api/posts';
import type { PagedList } from '@/components/usePagedList';
import { LocalDatabase } from '@/core/LocalDatabase';
import { MyApp } from '@/core/MyApp';
import { CustomPost, type CustomPostProps } from './card/CustomPost';
import type { PostChange } from './card/postMenu';

type Edit = PagedList<Post>['change'];

/** Brings the list up to date in place, so that whoever changes a post stays where they are. */
export async function followPost(id: string, what: PostChange, change: Edit): Promise<void> {
  if (what === 'edited') {
    const { data } = await ask(postDetails, { post_id: id });
    change((posts) => posts.map((post) => (post.id === id ? data : post)));
  } else {
    change((posts) => posts.filter((post) => post.id !== id));
    if (what === 'deleted') await new LocalDatabase().deletePost(id);
  }
}

/** Draws the posts of a list as cards, and follows what becomes of them. */
export function usePostCards(
  { change }: Pick<PagedList<Post>, 'change'>,
  { groupId, isPending, isInVillage }: Pick<CustomPostProps, 'groupId' | 'isPending' | 'isInVillage'> = {},
): (post: Post) => ReactNode {
  return useCallback(
    (post) => (
      <CustomPost
        post={post}
        groupId={groupId}
        isPending={isPending}
        isInVillage={isInVillage}
        onChange={(what) => void followPost(post.id, what, change).catch(MyApp.showFailure)}
      />
    ),
    [change, groupId, isPending, isInVillage],
  );
}
