import { useEffect, useState } from 'react';
import { isUnsettledSince } from '@/api/sendChange';
import { label } from '@/core/LanguageLabels';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { askBeforeUnload } from '@/platform/lifecycle';
import { askFirst } from './dialogs/askFirst';

/** Has the browser ask before it leaves or reloads the page, for as long as that would lose something. */
export function useUnloadQuestion(hasChanges: boolean): void {
  useEffect(() => (hasChanges ? askBeforeUnload() : undefined), [hasChanges]);
}

/**
 * Asks before a back press closes the screen, or the browser leaves or reloads the page, for as long as that would lose
 * something. If the screen has already saved something, pass that as `saved`: the page that opened it gets it, even if
 * the member goes back.
 */
export function useUnsavedChanges<Saved>(hasChanges: boolean, saved?: Saved): void {
  const close = useClose<Saved>();
  const [openedAt] = useState(() => performance.now());
  useUnloadQuestion(hasChanges);
  useBackGuard(() => {
    if (hasChanges) {
      const question = isUnsettledSince(openedAt)
        ? label('app_str_maybe_saved', 'What you have sent may be saved already. Leave all the same?')
        : label('app_str_unsaved_changes', 'Your changes aren’t saved yet. Leave without them?');
      askFirst(question, label('app_str_leave', 'Leave'), () => close(saved));
    } else if (saved !== undefined) close(saved);
    return hasChanges || saved !== undefined;
  });
}
