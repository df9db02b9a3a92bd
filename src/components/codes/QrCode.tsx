import type { ComponentProps } from 'react';
import { encode } from 'uqr';

interface QrCodeProps extends Omit<ComponentProps<'svg'>, 'children'> {
  text: string;
  /** What the code is for, for screen readers. */
  name: string;
}

/** The width of the empty frame, in squares of the code. Without it, some cameras don't find the code. */
const FRAME = 4;

/** A text as a QR code, sharp at any size. */
export function QrCode({ text, name, ...props }: QrCodeProps) {
  const { data, size } = encode(text, { border: FRAME });
  const squares = data.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
  return (
    <svg viewBox={`0 0 ${size} ${size}`} role="img" aria-label={name} shapeRendering="crispEdges" {...props}>
      <path fill="#fff" d={`M0 0h${size}v${size}H0z`} />
      <path d={squares.join('')} />
    </svg>
  );
}
