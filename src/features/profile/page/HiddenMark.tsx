import { Lock } from 'lucide-react';
import { label } from '@/core/LanguageLabels';

/** A lock that tells members that others don't see what stands beside it. */
export const HiddenMark = ({ className }: { className?: string }) => (
  <span className={className} role="img" aria-label={label('app_str_hidden_from_others', 'Hidden from others')}>
    <Lock size={16} />
  </span>
);
