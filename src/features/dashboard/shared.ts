import { memberValue } from '@/core/memberValue';
import { Observable } from '@/core/observable';
import { Refresh } from '@/core/Refresh';

export { CustomTopButton } from './CustomTopButton';
export * from './homePage';
export { openMenu } from './openMenu';
export { loadOwnProfile, refreshBusiness } from './refreshBusiness';
export { isHeldBack, offerVerification, verification } from './verification';
export { openWinCompeteApplication } from './winCompete';

/** Whether the member belongs to the community, or is its guest; the feed keeps a place until that is known. */
export const isCommunityPerson = memberValue<boolean | undefined>(undefined);

/** Which features the menu and the feed offer; the feed keeps a place for news until that is known. */
export const newsVisible = memberValue<boolean | undefined>(undefined);
export const rewardVisible = memberValue(false);
export const jobVisible = memberValue(false);

/** True hides the bottom bar and the collapsed home panel, while a list is scrolled towards its end. */
export const hidepersistentTabControllerHome = new Observable(false);
/** Raised when the home feed should load anew, as after writing a post. */
export const homeFeedRefresh = new Refresh();
