import { lazyScreen } from '@/navigation/lazyScreen';

export const NotificationList = lazyScreen(() => import('./NotificationList'), 'NotificationList');
export const ErroLogScreen = lazyScreen(() => import('./ErroLogScreen'), 'ErroLogScreen');
