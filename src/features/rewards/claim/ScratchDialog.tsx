import { type PointerEvent, useEffect, useRef, useState } from 'react';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { copyCode } from './copyCode';
import styles from './ScratchDialog.module.css';

interface ScratchDialogProps {
  code: string;
  isRevealed: boolean;
  onReveal: () => void;
}

/** A code under a layer that is scratched off; a button does it for those who can't. */
export function ScratchDialog({ code, isRevealed: wasRevealed, onReveal }: ScratchDialogProps) {
  const [isRevealed, setRevealed] = useState(wasRevealed);
  const reveal = () => {
    setRevealed(true);
    onReveal();
  };
  return (
    <DialogCard title={label('app_str_you_earned_coupon', 'You Earned Coupon')}>
      <div className={styles.card} role="status">
        {isRevealed ? (
          <>
            {label('app_str_hurray_you_won', 'Hurray! You won')}
            <strong>{code}</strong>
          </>
        ) : (
          <ScratchLayer onScratched={reveal} />
        )}
      </div>
      <PillButton data-autofocus onClick={isRevealed ? () => copyCode(code) : reveal}>
        {isRevealed
          ? label('app_str_copy_coupon_code', 'Tap to copy this coupon code')
          : label('app_str_show_code', 'Show the code')}
      </PillButton>
    </DialogCard>
  );
}

const BRUSH = 40;
/** The share of the layer that has to be scratched off. */
const ENOUGH = 0.3;

function ScratchLayer({ onScratched }: { onScratched: () => void }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const brush = useRef<CanvasRenderingContext2D>(null);
  useEffect(() => {
    const { current: layer } = canvas;
    const { clientWidth: width, clientHeight: height } = layer!;
    Object.assign(layer!, { width, height });
    const context = layer!.getContext('2d', { willReadFrequently: true })!;
    context.fillStyle = '#69f0ae';
    context.fillRect(0, 0, width, height);
    Object.assign(context, { globalCompositeOperation: 'destination-out', lineWidth: BRUSH, lineCap: 'round' });
    brush.current = context;
  }, []);

  const start = (event: PointerEvent) => {
    brush.current!.beginPath();
    scratch(event);
  };
  function scratch({ nativeEvent: { offsetX, offsetY, buttons } }: PointerEvent): void {
    if (buttons === 0) return;
    brush.current!.lineTo(offsetX, offsetY);
    brush.current!.stroke();
    if (bareShare(brush.current!) >= ENOUGH) onScratched();
  }
  return <canvas ref={canvas} className={styles.layer} onPointerDown={start} onPointerMove={scratch} />;
}

/** Returns the share of the layer that is gone, judged by every 16th pixel. */
function bareShare(layer: CanvasRenderingContext2D): number {
  const { data } = layer.getImageData(0, 0, layer.canvas.width, layer.canvas.height);
  let bare = 0;
  for (let alpha = 3; alpha < data.length; alpha += 64) if (data[alpha] === 0) bare += 1;
  return (bare * 64) / data.length;
}
