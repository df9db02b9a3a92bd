import { useEffect, useState } from 'react';

export interface AppSize {
  width: number;
  height: number;
}

/** The column that the app stands in. A page that is tested by itself fills the window. */
const column = () => document.getElementById('root') ?? document.documentElement;

function measure(before?: AppSize): AppSize {
  const { clientWidth: width, clientHeight } = column();
  const height = Math.max(clientHeight, 1.7 * width);
  // A keyboard takes height from the page, and none from what is drawn on it.
  return before?.width === width && before.height >= height ? before : { width, height };
}

/** What cards and quotes are laid out by: the app's size, never flat, and the same while the keyboard is open. */
export function useAppSize(): AppSize {
  const [size, setSize] = useState(() => measure());
  useEffect(() => {
    const observer = new ResizeObserver(() => setSize(measure));
    observer.observe(column());
    return () => observer.disconnect();
  }, []);
  return size;
}
