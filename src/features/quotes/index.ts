import { placeholder } from '@/components/ComingSoon';
import { door } from '@/navigation/door';

export const WriteQuote = placeholder<{
  openingSource: 'bottomTab' | 'deepLink' | 'group' | 'menu';
  groupId?: number;
  groupName?: string;
  templateId?: number;
  isFromLink?: boolean;
  contentKind?: string;
  templateFileName?: string;
  type?: string;
}>('Banner', 'app_str_bottombarbanner');

export const BrandingBanner = door(() => import('./BrandingBanner'), 'BrandingBanner');
