import { label } from '@/core/LanguageLabels';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { askFirst } from './dialogs/askFirst';

/** Asks before a back press closes the screen, for as long as that would lose something. */
export function useUnsavedChanges(hasChanges: boolean): void {
  const close = useClose();
  useBackGuard(() => {
    if (hasChanges) {
      const question = label('app_str_unsaved_changes', 'Your changes aren’t saved yet. Leave without them?');
      askFirst(question, label('app_str_leave', 'Leave'), () => close());
    }
    return hasChanges;
  });
}
