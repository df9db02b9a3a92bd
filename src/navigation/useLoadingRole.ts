import { useEffect } from 'react';
import { label } from '@/core/LanguageLabels';
import { beginWait } from '@/core/spoken';
import { useOnTop } from './hooks';

/** For whatever stands in the place of something on its way: says what it is, also to those who can't see it. */
export function useLoadingRole() {
  const onTop = useOnTop();
  useEffect(() => (onTop ? beginWait() : undefined), [onTop]);
  return { role: 'progressbar', 'aria-label': label('app_str_loading', 'Loading') } as const;
}
