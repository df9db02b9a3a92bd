import { door } from '@/navigation/door';

export const TabbedBusinessProfile = door(() => import('./TabbedBusinessProfile'), 'TabbedBusinessProfile');

export const MainExtendedViewScreen = door(() => import('./extended/MainExtendedViewScreen'), 'MainExtendedViewScreen');
export const PlayVideoScreen = door(() => import('./extended/PlayVideoScreen'), 'PlayVideoScreen');

export const ReportReasonscreen = door(() => import('./report/ReportReasonscreen'), 'ReportReasonscreen');
