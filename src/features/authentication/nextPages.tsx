import type { ReactNode } from 'react';
import { doubtRefresh } from '@/api/sendChange';
import { FreeBusinessListingScreen } from '@/features/business-management';
import { DashboardScreen } from '@/features/dashboard';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator, showPage } from '@/navigation/RouteGenerator';
import { ChangePasswordScreen, LoginScreen, UploadProfilePictureScreen } from '.';

/**
 * Removes the sign-in that lies over the pages of an ended session. They load anew, and the member goes on there.
 * Returns false if there is no such sign-in.
 */
export function goOnBelow(): boolean {
  const hasGone = rootStack.uncover();
  if (hasGone) doubtRefresh.raise();
  return hasGone;
}

/**
 * Shows a step of signing in from which nobody can go back. Pages below the sign-in of an ended session stay: the same
 * member may be signing in.
 */
export function startAt(page: ReactNode): void {
  if (rootStack.toCover()) rootStack.replaceTop(page);
  else RouteGenerator.newPageRemovingAll(page);
}

/** These open the pages that follow signing in. Nobody can go back from there into its steps. */
export const nextPages = {
  /** Shows the login screen to members who have to begin again. */
  login(): void {
    if (rootStack.toCover()) rootStack.replaceTop(<LoginScreen hasSessionEnded />);
    else RouteGenerator.newNamedPageRemovingAll(RouteGenerator.LOGIN_PAGE);
  },

  dashboard(): void {
    if (!goOnBelow()) RouteGenerator.newPageRemovingAll(<DashboardScreen isFromRegistration={false} />);
  },

  /** Shows the dashboard, and asks for a new password: somebody else has chosen the first one. */
  dashboardAndPassword(): void {
    nextPages.dashboard();
    showPage(<ChangePasswordScreen />);
  },

  picture(): void {
    RouteGenerator.newPageRemovingAll(<UploadProfilePictureScreen />);
  },

  /**
   * Shows a new member the business form, then the choice of a picture, then the dashboard. The business form is only
   * for members of the community.
   */
  welcome({ isOfCommunity }: { isOfCommunity: boolean }): void {
    RouteGenerator.newPageRemovingAll(<DashboardScreen isFromRegistration />);
    showPage(<UploadProfilePictureScreen />);
    if (isOfCommunity) showPage(<FreeBusinessListingScreen />);
  },
};
