import { Bell, Menu } from 'lucide-react';
import type { RefObject } from 'react';
import { API } from '../../api/API';
import { succeeded } from '../../api/operation';
import { getAllPosts, type Post } from '../../api/posts';
import { ListEnd } from '../../components/ListEnd';
import { NoDataFound } from '../../components/NoDataFound';
import { Picture } from '../../components/Picture';
import { CustomCollagePhotos } from '../../components/pictures/CustomCollagePhotos';
import { addresses } from '../../components/pictures/showPictures';
import { hasMore, type Page, Refused, usePagedList } from '../../components/usePagedList';
import { AssetPath } from '../../core/AssetPath';
import { globals } from '../../core/globals';
import { label } from '../../core/LanguageLabels';
import { useObservable } from '../../core/observable';
import { textOf } from '../../core/record';
import { useStack } from '../../navigation/hooks';
import { RouteGenerator } from '../../navigation/RouteGenerator';
import { CustomTopButton, homeFeedRefresh, openMenu } from '../dashboard/shared';
import { NotificationList } from '../notifications';
import styles from './PostsPage.module.css';

async function loadPage(page: number): Promise<Page<Post>> {
  const reply = await API.send(getAllPosts, { user_id: '', limit: '10', page: String(page), isMyVillage: '0' });
  if (!succeeded(reply)) throw new Refused(textOf(reply.message));
  return { items: reply.data ?? [], more: hasMore(reply.loadMore) };
}

/** The community's posts, plainly. */
export function PostsPage({ scrollRef }: { scrollRef?: RefObject<HTMLElement | null> }) {
  const stack = useStack();
  const posts = usePagedList(`feed ${useObservable(homeFeedRefresh)}`, loadPage);
  return (
    <>
      <header className={styles.bar}>
        <CustomTopButton Icon={Menu} name={label('app_str_menu', 'Menu')} onClick={openMenu} />
        <h1>{globals.app_name}</h1>
        <CustomTopButton
          Icon={Bell}
          name={label('app_str_title_notifications', 'Notifications')}
          onClick={() => RouteGenerator.newPageWithouName(stack, <NotificationList />)}
        />
      </header>
      <main ref={scrollRef} className={styles.feed}>
        {posts.isFirstLoad && <FeedPlaceholder />}
        {posts.items.map((post) => (
          <PostRow key={textOf(post.id)} post={post} />
        ))}
        {posts.items.length === 0 && !posts.more && <NoDataFound />}
        <ListEnd list={posts} />
      </main>
    </>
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
