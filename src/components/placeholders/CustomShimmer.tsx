import type { CSSProperties, ReactNode } from 'react';
import { useLoadingRole } from '@/navigation/useLoadingRole';
import styles from './placeholders.module.css';

/** Placeholder for content that is loading: grey shapes over which a light band sweeps. */
export function CustomShimmer({ children, padding }: { children: ReactNode; padding?: CSSProperties['padding'] }) {
  return (
    <div className={styles.shimmer} style={{ padding }}>
      <span className="visually-hidden" {...useLoadingRole()} />
      {/* Hidden, so that neither screen readers nor tests take the shapes for real cards and rows. */}
      <div className={styles.shapes} aria-hidden="true">
        {children}
      </div>
    </div>
  );
}

interface BarProps {
  height?: number;
  width?: number;
  radius?: number;
  /** The width divided by the height, for a shape without a given height. */
  ratio?: number;
}

/**
 * Shapes below this height stand for words, and get round corners. Others stand for pictures, which may reach the edges
 * of the screen.
 */
const PICTURE_HEIGHT = 100;

/** A rectangle, as wide as there is room unless it has a width. */
export function Bar({ width, height, radius, ratio }: BarProps) {
  const ownRadius = height && height < PICTURE_HEIGHT ? 8 : undefined;
  const size: CSSProperties = width ? { width, flexShrink: 0 } : { width: '100%' };
  return (
    <i className={styles.shape} style={{ ...size, height, borderRadius: radius ?? ownRadius, aspectRatio: ratio }} />
  );
}

export function Circle({ size }: { size: number }) {
  return <Bar height={size} width={size} radius={size} />;
}

export function Gap({ size }: { size: number }) {
  return <i className={styles.gap} style={{ flexBasis: size }} />;
}

export function Row({ children, spread, height }: { children: ReactNode; spread?: boolean; height?: number }) {
  return (
    <div className={styles.row} data-spread={spread} style={{ height }}>
      {children}
    </div>
  );
}

export function repeat(times: number, part: (index: number) => ReactNode): ReactNode[] {
  return Array.from({ length: times }, (_, index) => part(index));
}
