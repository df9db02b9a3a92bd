/*
 * Names the feature's screens for use elsewhere, each behind a dynamic import, so that importing
 * this index doesn't itself pull in their code.
 */
import { lazyScreen } from '@/navigation/lazyScreen';

export const TabbedBusinessProfile = lazyScreen(() => import('./TabbedBusinessProfile'), 'TabbedBusinessProfile');

export const MainExtendedViewScreen = lazyScreen(
  () => import('./extended/MainExtendedViewScreen'),
  'MainExtendedViewScreen',
);
export const PlayVideoScreen = lazyScreen(() => import('./extended/PlayVideoScreen'), 'PlayVideoScreen');

export const ReportReasonscreen = lazyScreen(() => import('./report/ReportReasonscreen'), 'ReportReasonscreen');
