import type { LucideIcon } from 'lucide-react';
import type { CSSProperties } from 'react';
import styles from './CustomTopButtons.module.css';

interface CustomTopButtonsProps {
  Icon?: LucideIcon;
  title: string;
  subtitle?: string;
  /** Called after a tap. Without it, the tile only says something. */
  onClick?: () => void;
  /** The small icon at the right edge. */
  CornerIcon: LucideIcon;
  /** Makes the small icon a button of its own. */
  corner?: { name: string; onClick: () => void };
  color?: string;
}

/** A coloured tile, which mostly opens something. Several in a row share its width. */
export function CustomTopButtons(props: CustomTopButtonsProps) {
  const { Icon, title, subtitle, onClick, CornerIcon, corner, color } = props;
  const content = (
    <>
      {Icon && <Icon size={20} />}
      <span>
        <strong>{title}</strong> {subtitle}
      </span>
    </>
  );
  const sign = <CornerIcon size={12} strokeWidth={3} />;
  return (
    <div className={styles.tile} style={{ '--tile': color, '--sign': color && 'var(--accent1)' } as CSSProperties}>
      {onClick ? (
        <button type="button" className={styles.content} onClick={onClick}>
          {content}
        </button>
      ) : (
        <p className={styles.content}>{content}</p>
      )}
      {corner ? (
        <button type="button" className={styles.corner} aria-label={corner.name} onClick={corner.onClick}>
          {sign}
        </button>
      ) : (
        <span className={styles.corner}>{sign}</span>
      )}
    </div>
  );
}
