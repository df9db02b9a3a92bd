import { lazyScreen } from '@/navigation/lazyScreen';

export const EventsDashboard = lazyScreen(() => import('./lists/EventsDashboard'), 'EventsDashboard');
export const ManageEventScreen = lazyScreen(() => import('./lists/ManageEventScreen'), 'ManageEventScreen');

export const EventDetails = lazyScreen(() => import('./page/EventDetails'), 'EventDetails');
export const AttendeesListScreen = lazyScreen(() => import('./page/AttendeesListScreen'), 'AttendeesListScreen');

export const CreateGroupEvent = lazyScreen(() => import('./edit/CreateGroupEvent'), 'CreateGroupEvent');
export const UpdateGroupEvent = lazyScreen(() => import('./edit/UpdateGroupEvent'), 'UpdateGroupEvent');

export const EventPass = lazyScreen(() => import('./pass/EventPass'), 'EventPass');
export const ScanQRCode = lazyScreen(() => import('./pass/ScanQRCode'), 'ScanQRCode');
export const QRCodeMainPage = lazyScreen(() => import('./pass/QRCodeMainPage'), 'QRCodeMainPage');
