import type { BreakingNewsList, InstructionData } from '@/api/home';
import { memberValue } from '@/core/memberValue';
import { Observable } from '@/core/observable';

export { CustomTopButton } from './CustomTopButton';
export { openMenu } from './openMenu';

/** Address of the member's picture; the app's logo stands in for none. */
export const profileImage = memberValue('');
export const username = memberValue('');
/** The home page's reply, for the home drawer and the cards. */
export const homeScreenPageData = memberValue<Record<string, unknown>>({});
export const homePageFailed = memberValue(false);
export const breakingNewsNotifier = memberValue<BreakingNewsList[]>([]);
export const instructionDataNotifier = memberValue<InstructionData | null>(null);
/** Which features the menu and the feed offer. */
export const newsVisible = memberValue(false);
export const rewardVisible = memberValue(false);
export const jobVisible = memberValue(false);
/** The member's own business, for the dashboard's cards. */
export const thisBusinessId = memberValue('');

/** True hides the bottom bar and the collapsed home panel, while a list is scrolled towards its end. */
export const hidepersistentTabControllerHome = new Observable(false);
/** Rises when the home feed should load anew, as after writing a post. */
export const homeFeedRefresh = new Observable(0);
