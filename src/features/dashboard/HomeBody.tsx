import type { RefObject } from 'react';
import { PostsPage } from '../posts';

/** The Home tab: the feed of the community's posts. */
export function HomeBody({ feedRef }: { feedRef: RefObject<HTMLElement | null> }) {
  return <PostsPage scrollRef={feedRef} />;
}
