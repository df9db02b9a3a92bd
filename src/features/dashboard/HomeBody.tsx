import { type RefObject, useState } from 'react';
import { KeyButton } from '@/components/KeyButton';
import { label } from '@/core/LanguageLabels';
import { PostsPage } from '@/features/posts';
import styles from './HomeBody.module.css';
import { DashboardBottomDrawer } from './home/DashboardBottomDrawer';
import { SlidingPanel } from './home/SlidingPanel';

// Fetches the feed's code while the back end is asked about the start: the dashboard opens with the feed.
void PostsPage.preload().catch(() => {});

interface HomeBodyProps {
  feedRef: RefObject<HTMLElement | null>;
  /** Moves the focus past the posts, which have no end. */
  onSkip: () => void;
}

/**
 * The Home tab: the feed of the community's posts, and over it the panel with buttons for the club's other features.
 */
export function HomeBody({ feedRef, onSkip }: HomeBodyProps) {
  const [isCovered, setCovered] = useState(false);
  return (
    <>
      {!isCovered && (
        <div className={styles.skip}>
          <KeyButton onClick={onSkip}>{label('app_str_skip_posts', 'Skip the posts')}</KeyButton>
        </div>
      )}
      <PostsPage scrollRef={feedRef} isCovered={isCovered} />
      <SlidingPanel onTurn={setCovered}>
        <DashboardBottomDrawer />
      </SlidingPanel>
    </>
  );
}
