import { CameraOff } from 'lucide-react';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Notice } from '@/components/Notice';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { useOnTop } from '@/navigation/hooks';
import { openAppSettings } from '@/platform/appSettings';
import { type CameraProblem, scanCodes } from '@/platform/codeScanner';
import { isPhone } from '@/platform/device';
import { onResume } from '@/platform/lifecycle';
import styles from './Scanner.module.css';

/**
 * Milliseconds for which the last code is ignored when the scanner is shown again: it is often still before the camera.
 */
const GRACE = 3000;

interface ScannerProps {
  /** Called with the text of each code, until it returns true because the code has led somewhere. */
  onText: (text: string) => boolean;
}

/** The camera's picture, in which codes are read for as long as the screen is in use. */
export function Scanner({ onText }: ScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const onTop = useOnTop();
  const [problem, setProblem] = useState<CameraProblem | null>(null);
  const [round, setRound] = useState(0);
  const read = useEffectEvent(onText);
  const lastRead = useRef('');
  const startAgain = useCallback(() => setRound((before) => before + 1), []);

  // While the member is away from the app, the camera may be taken, or allowed in the settings.
  useEffect(() => onResume(startAgain), [startAgain]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each round starts the camera anew
  useEffect(() => {
    if (!onTop) return;
    setProblem(null);
    const start = Date.now();
    let isDone = false;
    function take(text: string): void {
      if (isDone || (text === lastRead.current && Date.now() - start < GRACE)) return;
      isDone = read(text);
      if (isDone) lastRead.current = text;
    }
    return scanCodes(video.current!, take, setProblem);
  }, [onTop, round]);

  return (
    <div className={styles.scanner}>
      {/* biome-ignore lint/a11y/useMediaCaption: the camera's picture has no sound */}
      <video ref={video} className={styles.picture} />
      {problem ? <NoCamera problem={problem} onRetry={startAgain} /> : <div className={styles.frame} />}
    </div>
  );
}

function NoCamera({ problem, onRetry }: { problem: CameraProblem; onRetry: () => void }) {
  const inSettings = problem === 'refused' && isPhone;
  return (
    <div role="alert" className={styles.problem}>
      <Notice picture={<CameraOff size={48} strokeWidth={1.4} />} text={textOf(problem)}>
        <PillButton onClick={inSettings ? openAppSettings : onRetry}>
          {inSettings ? label('app_str_open_settings', 'Open settings') : label('app_str_retry', 'Retry')}
        </PillButton>
      </Notice>
    </div>
  );
}

function textOf(problem: CameraProblem): string {
  if (problem === 'refused') {
    return label('app_str_camera_refused', 'Please allow the app to use the camera. It reads codes with it.');
  }
  return problem === 'missing'
    ? label('app_str_camera_missing', 'No camera was found on this device.')
    : label('app_str_camera_failed', 'The camera can’t be used at the moment. Another app may be using it.');
}
