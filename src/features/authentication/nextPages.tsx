import { doubtRefresh } from '@/api/settled';
import { FreeBusinessListingScreen } from '@/features/business-management';
import { DashboardScreen } from '@/features/dashboard';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { ChangePasswordScreen, UploadProfilePictureScreen } from '.';

/**
 * Where a session had ended, its member goes on where they were: what is open there shows what the back end has now. False
 * for everybody else.
 */
export function goOnBelow(): boolean {
  const hasGone = rootStack.uncover();
  if (hasGone) doubtRefresh.raise();
  return hasGone;
}

/** Where the ways of signing in end. Each starts navigation afresh, so that no way back leads into them. */
export const nextPages = {
  dashboard(): void {
    if (!goOnBelow()) RouteGenerator.newPageRemovingAll(<DashboardScreen isFromRegistration={false} />);
  },

  /** For a member whose first password was somebody else's choice. */
  dashboardAndPassword(): void {
    nextPages.dashboard();
    RouteGenerator.newPageWithouName(rootStack, <ChangePasswordScreen />);
  },

  picture(): void {
    RouteGenerator.newPageRemovingAll(<UploadProfilePictureScreen />);
  },

  /** For a new member: the business form on top, then their picture, and below them the dashboard. */
  welcome({ isOfCommunity }: { isOfCommunity: boolean }): void {
    RouteGenerator.newPageRemovingAll(<DashboardScreen isFromRegistration />);
    RouteGenerator.newPageWithouName(rootStack, <UploadProfilePictureScreen />);
    if (isOfCommunity) RouteGenerator.newPageWithouName(rootStack, <FreeBusinessListingScreen />);
  },
};
