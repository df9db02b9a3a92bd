import { placeholder } from '@/components/ComingSoon';

/** For the host at the door: reads guests' passes and decides on them. */
export const ScanQRCode = placeholder<{ eventId: string }>('Scan Pass', 'app_str_scan_pass');
