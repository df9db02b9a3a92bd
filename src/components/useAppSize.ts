import { useEffect, useState } from 'react';

export interface AppSize {
  width: number;
  height: number;
}

/** The element that the app fills. In a test of a single page, that is the window. */
const column = () => document.getElementById('root') ?? document.documentElement;

function measure(before?: AppSize): AppSize {
  const { clientWidth: width, clientHeight } = column();
  const height = Math.max(clientHeight, 1.7 * width);
  // An open keyboard makes the page lower, but not what is drawn on it.
  return before?.width === width && before.height >= height ? before : { width, height };
}

/**
 * Returns the size by which cards and quotes are laid out: that of the app, but at least 1.7 times as high as wide. It
 * stays the same while the keyboard is open.
 */
export function useAppSize(): AppSize {
  const [size, setSize] = useState(() => measure());
  useEffect(() => {
    const observer = new ResizeObserver(() => setSize(measure));
    observer.observe(column());
    return () => observer.disconnect();
  }, []);
  return size;
}
