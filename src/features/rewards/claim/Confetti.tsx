import confetti from 'canvas-confetti';
import { useEffect, useRef } from 'react';
import { useOnTop } from '@/navigation/hooks';
import styles from './Confetti.module.css';

const SIZE = 20;
/** The library reads only these six numbers, though its types ask for more. */
const TO_ITS_MIDDLE = [1, 0, 0, 1, -SIZE / 2, -SIZE / 2] as unknown as DOMMatrix;
const COLOURS = ['#4caf50', '#2196f3', '#e91e63', '#ff9800', '#9c27b0'];

/** Returns the outline of a star with five points, in a box of this width. */
function drawStar(width: number): string {
  const half = width / 2;
  const step = Math.PI / 5;
  const corners = Array.from({ length: 10 }, (_, corner) => {
    const radius = corner % 2 === 0 ? half : half / 2.5;
    return `${half + radius * Math.cos(corner * step)} ${half + radius * Math.sin(corner * step)}`;
  });
  return `M${corners.join('L')}Z`;
}

/** Stars that fly over the page from its middle, behind what stands there, for as long as the page is in use. */
export function Confetti() {
  const canvas = useRef<HTMLCanvasElement>(null);
  const onTop = useOnTop();
  useEffect(() => {
    if (!onTop) return;
    const fire = confetti.create(canvas.current!, { resize: true, disableForReducedMotion: true });
    const star = confetti.shapeFromPath({ path: drawStar(SIZE), matrix: TO_ITS_MIDDLE });
    const burst = () => {
      if (document.hidden) return;
      void fire({
        particleCount: 10,
        spread: 360,
        startVelocity: 14,
        gravity: 0.4,
        ticks: 240,
        shapes: [star],
        colors: COLOURS,
      });
    };
    burst();
    const timer = setInterval(burst, 800);
    return () => {
      clearInterval(timer);
      fire.reset();
    };
  }, [onTop]);
  return <canvas ref={canvas} className={styles.confetti} />;
}
