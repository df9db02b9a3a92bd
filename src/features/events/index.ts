import { placeholder } from '@/components/ComingSoon';

export const EventDetails = placeholder<{ eventId: string; groupId?: string; onChange?: () => void }>('Event');
export const QRCodeMainPage = placeholder('QR code');

export const EventsDashboard = placeholder<{ siteId: string }>('Events');
