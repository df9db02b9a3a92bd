import { placeholder } from '@/components/ComingSoon';

export const BrandingBanner = placeholder<{ data: Record<string, unknown> }>('Banner', 'app_str_bottombarbanner');
