import { door } from '@/navigation/door';

export const EventsDashboard = door(() => import('./lists/EventsDashboard'), 'EventsDashboard');
export const ManageEventScreen = door(() => import('./lists/ManageEventScreen'), 'ManageEventScreen');

export const EventDetails = door(() => import('./page/EventDetails'), 'EventDetails');
export const AttendeesListScreen = door(() => import('./page/AttendeesListScreen'), 'AttendeesListScreen');

export const CreateGroupEvent = door(() => import('./edit/CreateGroupEvent'), 'CreateGroupEvent');
export const UpdateGroupEvent = door(() => import('./edit/UpdateGroupEvent'), 'UpdateGroupEvent');

export const EventPass = door(() => import('./pass/EventPass'), 'EventPass');
export const ScanQRCode = door(() => import('./pass/ScanQRCode'), 'ScanQRCode');
export const QRCodeMainPage = door(() => import('./pass/QRCodeMainPage'), 'QRCodeMainPage');
