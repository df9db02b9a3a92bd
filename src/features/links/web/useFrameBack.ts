import { useEffect } from 'react';
import { useBackGuard, useOnTop } from '@/navigation/hooks';
import { frameInUse } from '@/platform/lifecycle';

/**
 * Leads back in a screen that frames a web page. Only the browser knows whether the framed page has a history: its back
 * step turns a page there, or reaches the app when none is left. So the browser gets each press of the app's own arrow
 * first.
 */
export function useFrameBack(atFirstPage: () => void): void {
  const onTop = useOnTop();
  useEffect(() => (onTop ? frameInUse() : undefined), [onTop]);
  useBackGuard(() => {
    const reachedApp = window.event?.type === 'popstate';
    if (reachedApp) atFirstPage();
    else history.back();
    return true;
  });
}
