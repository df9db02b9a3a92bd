import { placeholder } from '@/components/ComingSoon';

/** The code of the member's business, and the way to read others'. */
export const QRCodeMainPage = placeholder('QR CODE', 'app_str_qr_code_title');
