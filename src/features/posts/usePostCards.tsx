import { type ReactNode, useCallback } from 'react';
import type { Post } from '@/api/posts';
import type { PagedList } from '@/components/usePagedList';
import { useRefreshed } from '@/core/Refresh';
import { CustomPost, type CustomPostProps } from './card/CustomPost';
import { acceptedRefresh, useRemovedPosts } from './store';

/**
 * Returns the function that draws the posts of a list as cards. Takes removed posts off the list. That of a group loads
 * anew when a waiting post is accepted.
 */
export function usePostCards(
  { change, reload }: Pick<PagedList<Post>, 'change' | 'reload'>,
  { groupId, isPending, isInVillage }: Pick<CustomPostProps, 'groupId' | 'isPending' | 'isInVillage'> = {},
): (post: Post) => ReactNode {
  useRemovedPosts((id) => change((posts) => posts.filter((post) => post.id !== id)));
  const follow = useCallback(() => groupId && !isPending && reload(), [groupId, isPending, reload]);
  useRefreshed(follow, acceptedRefresh);
  return useCallback(
    (post) => <CustomPost post={post} groupId={groupId} isPending={isPending} isInVillage={isInVillage} mayChange />,
    [groupId, isPending, isInVillage],
  );
}
