import { useEffect } from 'react';
import { label } from '@/core/LanguageLabels';
import { beginWait } from '@/core/spoken';
import { useOnTop } from './hooks';

/** Returns the attributes of a placeholder, and has screen readers say "Loading" if it stays for long. */
export function useLoadingRole() {
  const onTop = useOnTop();
  useEffect(() => (onTop ? beginWait() : undefined), [onTop]);
  return { role: 'progressbar', 'aria-label': label('app_str_loading', 'Loading') } as const;
}
