import { label } from '@/core/LanguageLabels';
import { Picture } from './Picture';

interface MembershipBadgeProps {
  /** The address of the picture. Empty for a business without a premium membership. */
  src?: string;
  width?: number;
  height?: number;
}

/** The sign of a premium membership. */
export const MembershipBadge = ({ src = '', ...size }: MembershipBadgeProps) =>
  src.trim() !== '' && <Picture src={src} fallback="" alt={label('app_str_premium', 'Premium')} style={size} />;
