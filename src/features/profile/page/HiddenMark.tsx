import { Lock } from 'lucide-react';
import { label } from '@/core/LanguageLabels';

/** Tells members that others don't see what it stands beside. */
export const HiddenMark = ({ className }: { className?: string }) => (
  <span className={className} role="img" aria-label={label('app_str_hidden_from_others', 'Hidden from others')}>
    <Lock size={16} />
  </span>
);
