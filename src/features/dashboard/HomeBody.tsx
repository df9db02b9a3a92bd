import type { RefObject } from 'react';
import { PostsPage } from '@/features/posts';
import { DashboardBottomDrawer } from './home/DashboardBottomDrawer';
import { SlidingPanel } from './home/SlidingPanel';

// The dashboard opens with the feed: its file comes along while the back end is asked about the start.
void PostsPage.preload().catch(() => {});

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
