import { useEffect, useState } from 'react';
import { useOnTop } from '@/navigation/hooks';

/** Milliseconds until another code may be sent. */
const WAIT = 180_000;

/**
 * Counts the seconds until another code may be sent. They follow the clock, so they are right after a tab has slept.
 */
export function useCountdown() {
  const isOnTop = useOnTop();
  const [end, setEnd] = useState(() => Date.now() + WAIT);
  const [now, setNow] = useState(Date.now);
  const left = Math.max(0, Math.ceil((end - now) / 1000));
  const isRunning = isOnTop && left > 0;

  useEffect(() => {
    if (!isRunning) return;
    const look = () => setNow(Date.now());
    look();
    const timer = setInterval(look, 1000);
    document.addEventListener('visibilitychange', look);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', look);
    };
  }, [isRunning]);

  return {
    left,
    restart(): void {
      setNow(Date.now());
      setEnd(Date.now() + WAIT);
    },
    finish: () => setEnd(0),
  };
}

/** 180 seconds as "(03:00)"; empty once the time is up. */
export function countdownText(seconds: number): string {
  if (seconds === 0) return '';
  const two = (value: number) => String(value).padStart(2, '0');
  return `(${two(Math.floor(seconds / 60))}:${two(seconds % 60)})`;
}
