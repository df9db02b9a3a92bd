/*
 * Gathers what the buttons of a post's card do, so that the cards need no knowledge of navigation,
 * verification or sharing. The hook binds each action to the post of the current render and to the
 * stack that its pages open on. Likes and comment counts go through the store of posts, which is
 * how a change reaches the cards.
 */
import type { ReactNode } from 'react';
import type { Post } from '@/api/posts';
import { UserUnderVerificationDialog } from '@/components/dialogs/verificationDialogs';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { act } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { openReport, openWebPage } from '@/features/business-profile/shared';
import { offerVerification, verification } from '@/features/dashboard/shared';
import { openBusiness } from '@/features/directory/shared';
import { NewsCommentList } from '@/features/news';
import { UserProfileTab } from '@/features/profile';
import { useStack } from '@/navigation/hooks';
import { RouteGenerator, showDialog } from '@/navigation/RouteGenerator';
import { lightHaptic, mediumHaptic } from '@/platform/device';
import { LikedUserList } from '..';
import { changePost } from '../store';
import { toggleLike } from './toggleLike';

/** Whether the member may like posts. If the club verifies its members, others may not, and are told what to do. */
function mayLike(): boolean {
  // An empty state is treated like '0'. Any value besides these and '1' lets the member like.
  if (!verification.isRequired.value) return true;
  switch (verification.state.value) {
    case '':
    case '0':
      offerVerification();
      return false;
    case '1':
      showDialog(<UserUnderVerificationDialog verification="post" />);
      return false;
    default:
      return true;
  }
}

/** Shares the text as it is shown, with a link that opens the post in the app. */
function share({ id }: Post, text: string): Promise<boolean> {
  return act(
    async () => {
      // Without a signed-in member, userId stays empty instead of reading "undefined".
      const page = `${globals.web_url}home/post/${id}?postId=${id}&userId=${globals.userID ?? ''}`;
      // The page's address has its own "?" and "&". Unless encoded, its userId would become a
      // parameter of the outer link.
      const link = `${globals.share_url}share?reopenUrl=${encodeURIComponent(page)}&postId=${id}`;
      await ShareData.sharePost(`${text}\n`, await generateDynamicLinks(link));
    },
    { backCancels: true },
  );
}

/** What one can do with a post, for every kind of card. `post` has to have the newest values. */
export function usePostActions(post: Post) {
  const stack = useStack();
  const open = (page: ReactNode) => RouteGenerator.newPageWithouName(stack, page);
  const { id, user, business_id, business_name, external_link, likes_count: likes } = post;

  return {
    isLiked: post.is_like_by_user,
    likes,
    // The tap is felt even where liking is refused. toggleLike turns round the value in this post,
    // so an old record would send the tap the wrong way.
    like(): void {
      void lightHaptic();
      if (mayLike()) void toggleLike(post);
    },
    openComments(): void {
      void mediumHaptic();
      // The comment list reports its total, and storing that keeps the card's count in step.
      const keep = (comments_count: number) => changePost(id, { comments_count });
      open(<NewsCommentList itemId={id} type="post" onTotal={keep} />);
    },
    share: (text: string) => share(post, text),
    report: () => openReport(stack, { type: 'post', entityId: id }),
    openLikers: () => open(<LikedUserList postId={id} likes={likes} />),
    openAuthor: () => open(<UserProfileTab userId={user.id} />),
    openBusiness: () => openBusiness(stack, { id: business_id, name: business_name }),
    openLink: () => openWebPage(external_link),
    openDocument(address: string): void {
      void lightHaptic();
      void openWebPage(address);
    },
  };
}

/**
 * Derived from the hook, so a new action reaches the props of the cards without a second
 * declaration.
 */
export type PostActions = ReturnType<typeof usePostActions>;
