import { useEffect, useRef } from 'react';
import { useBackGuard } from '../../navigation/hooks';

/**
 * Back for a screen that frames a web page. Only the browser knows whether the framed page has a history:
 * its back step turns a page there, or reaches the app when none is left. So a press of the app's own arrow
 * is handed to the browser first.
 */
export function useFrameBack(atFirstPage: () => void): void {
  const fromBrowser = useRef(false);
  useEffect(() => {
    const listener = () => {
      fromBrowser.current = true;
      setTimeout(() => {
        fromBrowser.current = false;
      });
    };
    addEventListener('popstate', listener, { capture: true });
    return () => removeEventListener('popstate', listener, { capture: true });
  }, []);
  useBackGuard(() => {
    if (fromBrowser.current) atFirstPage();
    else history.back();
    return true;
  });
}
