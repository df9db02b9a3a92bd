import type { LucideIcon } from 'lucide-react';
import styles from './RowIcon.module.css';

const masks = new Map<LucideIcon, string>();

interface RowIconProps {
  Icon: LucideIcon;
  size: number;
  className?: string;
}

/**
 * An icon for the rows of long lists. Browsers look at each `<svg>` of a page for every frame, in view or not, and
 * thousands of them make scrolling slow. So only the first ones are drawn as `<svg>`, and later ones use that drawing
 * as a mask.
 */
export function RowIcon({ Icon, size, className = '' }: RowIconProps) {
  const mask = masks.get(Icon);
  if (mask) {
    // Chromium knows `maskImage` without a prefix from version 120 on, but Android 7 ends at 119.
    const style = { width: size, height: size, maskImage: mask, WebkitMaskImage: mask };
    return <span className={`${styles.icon} ${className}`} style={style} aria-hidden="true" />;
  }
  const keep = (drawing: SVGSVGElement | null) => {
    if (drawing) masks.set(Icon, `url("data:image/svg+xml,${encodeURIComponent(drawing.outerHTML)}")`);
  };
  return <Icon ref={keep} className={className} size={size} aria-hidden="true" />;
}
