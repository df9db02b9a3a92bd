import type { RefObject } from 'react';
import { PostsPage } from '@/features/posts';
import { DashboardBottomDrawer } from './home/DashboardBottomDrawer';
import { SlidingPanel } from './home/SlidingPanel';

/** The Home tab: the feed of the community's posts, and over it the panel with the ways into the club. */
export function HomeBody({ feedRef }: { feedRef: RefObject<HTMLElement | null> }) {
  return (
    <>
      <PostsPage scrollRef={feedRef} />
      <SlidingPanel>
        <DashboardBottomDrawer />
      </SlidingPanel>
    </>
  );
}
