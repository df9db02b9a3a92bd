import type { ReactNode } from 'react';
import { doubtRefresh } from '@/api/sendChange';
import { FreeBusinessListingScreen } from '@/features/business-management';
import { DashboardScreen } from '@/features/dashboard';
import { rootStack } from '@/navigation/PageStack';
import { RouteGenerator, showPage } from '@/navigation/RouteGenerator';
import { ChangePasswordScreen, LoginScreen, UploadProfilePictureScreen } from '.';

/**
 * Where a session had ended, its member goes on where they were: what is open there shows what the back end has now. False
 * for everybody else.
 */
export function goOnBelow(): boolean {
  const hasGone = rootStack.uncover();
  if (hasGone) doubtRefresh.raise();
  return hasGone;
}

/**
 * Begins a part of signing in that no way back leads out of. What lies below the sign-in of an ended session stays: it
 * may be its member who signs in.
 */
export function startAt(page: ReactNode): void {
  if (rootStack.toCover()) rootStack.replaceTop(page);
  else RouteGenerator.newPageRemovingAll(page);
}

/** Where the ways of signing in end. Each starts navigation afresh, so that no way back leads into them. */
export const nextPages = {
  /** For whoever has to begin again. */
  login(): void {
    if (rootStack.toCover()) rootStack.replaceTop(<LoginScreen hasSessionEnded />);
    else RouteGenerator.newNamedPageRemovingAll(RouteGenerator.LOGIN_PAGE);
  },

  dashboard(): void {
    if (!goOnBelow()) RouteGenerator.newPageRemovingAll(<DashboardScreen isFromRegistration={false} />);
  },

  /** For a member whose first password was somebody else's choice. */
  dashboardAndPassword(): void {
    nextPages.dashboard();
    showPage(<ChangePasswordScreen />);
  },

  picture(): void {
    RouteGenerator.newPageRemovingAll(<UploadProfilePictureScreen />);
  },

  /** For a new member: the business form on top, then their picture, and below them the dashboard. */
  welcome({ isOfCommunity }: { isOfCommunity: boolean }): void {
    RouteGenerator.newPageRemovingAll(<DashboardScreen isFromRegistration />);
    showPage(<UploadProfilePictureScreen />);
    if (isOfCommunity) showPage(<FreeBusinessListingScreen />);
  },
};
