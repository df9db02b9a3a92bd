import { Lock } from 'lucide-react';
import { label } from '@/core/LanguageLabels';

interface HiddenMarkProps {
  className?: string;
  text?: string;
}

/** A lock that tells members that others don't see what stands beside it, or what `text` says. */
export const HiddenMark = ({
  className,
  text = label('app_str_hidden_from_others', 'Hidden from others'),
}: HiddenMarkProps) => (
  <span className={className} role="img" aria-label={text} title={text}>
    <Lock size={16} />
  </span>
);
