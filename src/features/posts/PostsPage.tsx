import { Bell, MapPin, Menu, Store } from 'lucide-react';
import { type RefObject, useState } from 'react';
import { API } from '@/api/API';
import { succeeded } from '@/api/operation';
import { getAllPosts, type Post } from '@/api/posts';
import { ListEnd } from '@/components/ListEnd';
import { NoDataFound } from '@/components/Notice';
import { Picture } from '@/components/Picture';
import { CustomCollagePhotos } from '@/components/pictures/CustomCollagePhotos';
import { addresses } from '@/components/pictures/showPictures';
import { hasMore, type Page, usePagedList } from '@/components/usePagedList';
import { AssetPath } from '@/core/AssetPath';
import { Failure } from '@/core/failures';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import { textOf } from '@/core/record';
import { CustomTopButton, homeFeedRefresh, instructionDataNotifier, openMenu } from '@/features/dashboard/shared';
import { CommonBusinessListingScreen } from '@/features/directory';
import { InstructionBannerTop } from '@/features/links/shared';
import { NotificationList } from '@/features/notifications';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './PostsPage.module.css';

async function loadPage(page: number): Promise<Page<Post>> {
  const reply = await API.send(getAllPosts, { user_id: '', limit: '10', page: String(page), isMyVillage: '0' });
  if (!succeeded(reply)) throw new Failure(textOf(reply.message));
  return { items: reply.data ?? [], more: hasMore(reply.loadMore) };
}

/** The community's posts, plainly. */
export function PostsPage({ scrollRef }: { scrollRef?: RefObject<HTMLElement | null> }) {
  const stack = useStack();
  const posts = usePagedList(`feed ${useObservable(homeFeedRefresh)}`, loadPage);
  // What was written since the first page moves posts on to the next, which brings them again.
  const rows = new Map(posts.items.map((post) => [textOf(post.id), post]));
  const openBusinesses = (screenType: 'nearBy' | 'verifiedBusinesses') =>
    RouteGenerator.newPageWithouName(
      stack,
      <CommonBusinessListingScreen screenType={screenType} isFromGroup={false} groupId="" />,
    );
  return (
    <>
      <header className={styles.bar}>
        <CustomTopButton Icon={Menu} name={label('app_str_menu', 'Menu')} onClick={openMenu} />
        <h1>{globals.app_name}</h1>
        <CustomTopButton
          Icon={Store}
          name={label('app_str_home_tab_premium_businesses', 'Premium businesses')}
          onClick={() => openBusinesses('verifiedBusinesses')}
        />
        <CustomTopButton
          Icon={Bell}
          name={label('app_str_title_notifications', 'Notifications')}
          onClick={() => RouteGenerator.newPageWithouName(stack, <NotificationList />)}
        />
        <button type="button" className={styles.nearby} onClick={() => openBusinesses('nearBy')}>
          <MapPin size={16} aria-hidden="true" />
          {label('app_str_home_tab_near_by_businesses', 'Nearby')}
        </button>
      </header>
      <main ref={scrollRef} className={styles.feed}>
        <InstructionBanner />
        {posts.isFirstLoad && <FeedPlaceholder />}
        {[...rows].map(([id, post]) => (
          <PostRow key={id} post={post} />
        ))}
        {posts.items.length === 0 && !posts.more && <NoDataFound />}
        <ListEnd list={posts} />
      </main>
    </>
  );
}

/** What the club's office points at, until the member closes it. */
function InstructionBanner() {
  const stack = useStack();
  const instruction = useObservable(instructionDataNotifier);
  const [isClosed, setIsClosed] = useState(false);
  if (!instruction || isClosed) return null;
  return (
    <div className={styles.instruction}>
      <InstructionBannerTop
        instruction={instruction}
        onOpen={() => void RouteGenerator.navigateToInstructionScreen(stack, instruction)}
        onClose={() => setIsClosed(true)}
      />
    </div>
  );
}

function PostRow({ post }: { post: Post }) {
  const pictures = addresses(post.images.map(({ full_url }) => full_url));
  const place = [textOf(post.business_name), `${textOf(post.created_at_diff)} ${label('app_str_ago', 'ago')}`];
  return (
    <article className={styles.post}>
      <header>
        <Picture src={textOf(post.user.profile_url)} fallback={AssetPath.app_logo} className={styles.author} />
        <div>
          <h2>{textOf(post.user.name)}</h2>
          <p>{place.filter(Boolean).join(' · ')}</p>
        </div>
        <span className={styles.category}>{textOf(post.category)}</span>
      </header>
      <p className={styles.content}>{textOf(post.content)}</p>
      {pictures.length > 0 && (
        <div className={styles.pictures}>
          <CustomCollagePhotos images={pictures} />
        </div>
      )}
    </article>
  );
}

function FeedPlaceholder() {
  return (
    <div aria-hidden="true">
      {[1, 2, 3].map((row) => (
        <div key={row} className={styles.placeholder} />
      ))}
    </div>
  );
}
