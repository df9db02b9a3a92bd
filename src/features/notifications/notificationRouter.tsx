import type { ReactNode } from 'react';
import { forThisMember } from '@/core/memberValue';
import { thisBusinessId } from '@/core/ownBusiness';
import { isObject, parse, textOf } from '@/core/record';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { ChatPage } from '@/features/chat';
import { isDiscussionInUse } from '@/features/chat/shared';
import { refreshBusiness } from '@/features/dashboard/shared';
import { EventDetails } from '@/features/events';
import { GroupPendingPost, ViewGroup } from '@/features/group-page';
import { JobDetailsScreenNew } from '@/features/jobs';
import { NewsDetailsScreen, NewsTabs } from '@/features/news';
import { SinglePostDetailsScreen } from '@/features/posts';
import { goHome } from '@/navigation/home';
import { showPage } from '@/navigation/RouteGenerator';
import type { PushMessage } from '@/platform/push';

type Values = Record<string, unknown>;

const SOON = 1000;
const AT_ONCE = new Set(['22', '27', '28', '29', '30', '41', '42', '43', '47']);

/** Returns the page for an id. Null without an id: the message then opens nothing. */
function given(id: unknown, page: (id: string) => ReactNode): ReactNode {
  return textOf(id) === '' ? null : page(textOf(id));
}

/** The page finds out by the profile whether the business is the member's own, whatever the message claims. */
const business = (id: string) => <TabbedBusinessProfile isOtherUser businessId={id} />;

/** Returns the screen that a type of message opens. `item` holds the ids of what the message is about. */
function screenFor(type: string, message: Values, item: Values): ReactNode {
  switch (type) {
    case '2':
      return given(message.thread_id, (id) => <ChatPage threadId={id} />);
    case '3':
      return given(message.user_business_id, business);
    case '4':
    case '8':
      return given(message.business_id, business);
    case '16':
      return given(item.site_id, (id) => <ViewGroup groupId={id} isJoinedNotification showJoinedCard />);
    case '17':
    case '21':
    case '24':
      return given(item.post_id, (id) => <SinglePostDetailsScreen postId={id} siteId={textOf(item.site_id)} />);
    case '19':
      return given(item.site_id, (id) => <ViewGroup groupId={id} openPendingRequests />);
    case '20':
    case '25':
      return given(item.site_id, (id) => <ViewGroup groupId={id} />);
    case '22':
      return given(item.site_id, (id) => <GroupPendingPost siteId={id} />);
    case '23':
      return given(item.site_id, (id) => <ViewGroup groupId={id} isJoinedNotification />);
    case '27':
    case '28':
    case '29':
    case '30':
      return given(item.job_vacancy_id, (id) => <JobDetailsScreenNew jobId={id} />);
    case '35':
    case '36':
    case '37':
    case '38':
    case '39':
      return given(item.event_id, (id) => <EventDetails eventId={id} />);
    case '41':
    case '42':
    case '43':
      return given(item.news_id, (id) => <NewsDetailsScreen newsId={id} />);
    case '47':
      return <NewsTabs />;
    default:
      return null;
  }
}

/** Waits. Fails if the member leaves meanwhile: what they tapped then opens and stores nothing more. */
const pause = (time: number) => forThisMember(new Promise((resolve) => setTimeout(resolve, time)));

/** Opens the screen that a message is about. Without a tap, only the member's own business opens. */
export function whenUserClickOnNotification({ data }: Pick<PushMessage, 'data'>, { isTapped = true } = {}): void {
  const type = textOf(data.type);
  if (type === '33' || type === '34') {
    goHome();
    return;
  }
  const item = parse(textOf(data.data), (value) => (isObject(value) ? value : null)) ?? {};
  const screen = screenFor(type, data, item);
  if (!screen) return;
  const open = () => {
    if (type === '2' && isDiscussionInUse(textOf(data.thread_id))) return;
    if (!isTapped && textOf(data.business_id) !== thisBusinessId.value) return;
    showPage(screen);
  };
  if (type === '8')
    pause(100)
      .then(refreshBusiness)
      .catch(() => {});
  if (AT_ONCE.has(type)) open();
  else pause(SOON).then(open, () => {});
}
