import type { CSSProperties, ReactNode } from 'react';
import { useLoadingRole } from '@/navigation/useLoadingRole';
import styles from './placeholders.module.css';

/** Stands in for content that is still on its way: grey shapes over which a light band sweeps. */
export function CustomShimmer({ children, padding }: { children: ReactNode; padding?: CSSProperties['padding'] }) {
  return (
    <div className={styles.shimmer} style={{ padding }}>
      <span className="visually-hidden" {...useLoadingRole()} />
      {/* Empty cards and rows are none to whoever reads by ear, nor to a test that waits for the first one. */}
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
  /** Width by height, for a shape that is as wide as there is room. */
  ratio?: number;
}

/** Lower shapes stand for words, and are round; others for pictures, which may reach the edges of the screen. */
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
