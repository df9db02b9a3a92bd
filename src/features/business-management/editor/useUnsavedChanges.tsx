import { CommonDialog } from '@/components/dialogs/commonDialogs';
import { label } from '@/core/LanguageLabels';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';

/** Asks before a back press closes the screen, for as long as that would lose something. */
export function useUnsavedChanges(hasChanges: boolean): void {
  const close = useClose();
  useBackGuard(() => {
    if (hasChanges) ask();
    return hasChanges;
  });

  function ask(): void {
    const leave = () => {
      closeQuestion();
      close();
    };
    const closeQuestion = showDialog(
      <CommonDialog
        message={label('app_str_unsaved_changes', 'Your changes aren’t saved yet. Leave without them?')}
        positiveText={label('app_str_leave', 'Leave')}
        onPositive={leave}
      />,
    );
  }
}
