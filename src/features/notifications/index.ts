import { door } from '@/navigation/door';

export const NotificationList = door(() => import('./NotificationList'), 'NotificationList');
export const ErroLogScreen = door(() => import('./ErroLogScreen'), 'ErroLogScreen');
