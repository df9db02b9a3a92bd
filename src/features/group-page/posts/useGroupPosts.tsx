/*
 * Gives a caller both a group's posts and the function that draws one, so that each card can
 * change the list it stands in. `isPending` picks the request and is handed on to the cards.
 */
import { type ReactNode, useCallback } from 'react';
import { ask } from '@/api/ask';
import { getAllPosts } from '@/api/groupPage';
import { getAllGroupingPosts, type Post } from '@/api/posts';
import { type PagedList, usePagedList } from '@/components/usePagedList';
import { CustomPost } from '@/features/posts/shared';

interface GroupPosts {
  list: PagedList<Post>;
  draw: (post: Post) => ReactNode;
}

/** The posts of a group, or those that wait for its administrator. They come all at once. */
export function useGroupPosts(groupId: string, { isPending = false } = {}): GroupPosts {
  const list = usePagedList({ groupId }, async () => {
    const group = { site_id: groupId };
    const { data } = await (isPending ? ask(getAllPosts, group) : ask(getAllGroupingPosts, group));
    return { items: data, more: false };
  });
  const { change, refresh } = list;
  const draw = useCallback(
    (post: Post) => (
      <CustomPost
        post={post}
        groupId={groupId}
        isPending={isPending}
        onChange={(what) => {
          // A post that was, say, accepted or deleted goes from the view at once, without waiting
          // for the reply to `refresh`. An edited one keeps its place until that reply brings its
          // new text.
          if (what !== 'edited') change((posts) => posts.filter(({ id }) => id !== post.id));
          void refresh();
        }}
      />
    ),
    [groupId, isPending, change, refresh],
  );
  return { list, draw };
}
