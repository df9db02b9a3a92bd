import { updatelanguage } from '@/api/accounts';
import { ask } from '@/api/ask';
import { ActionButton } from '@/components/ActionButton';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { isCurrentLanguage, languages } from '@/components/languages';
import { type LanguageCode, label, spokenIn } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import styles from './LaguageSelectionDialog.module.css';

/** Changes the language. Once the back end has stored it, the app starts anew. */
const choose = (code: LanguageCode) =>
  act(async () => {
    await ask(updatelanguage, { language: code });
    await Pref.setString(Pref.currentAppLanguage, code);
    RouteGenerator.newNamedPageRemovingAll(RouteGenerator.START_PAGE);
  });

/** The choice of a language, opened from the side menu. */
export function LaguageSelectionDialog({ currentLanguage }: { currentLanguage: string }) {
  const choices = languages().map(([code, name]) => {
    const isCurrent = isCurrentLanguage(code, currentLanguage);
    return (
      <ActionButton
        key={code}
        className={styles.language}
        lang={spokenIn(code)}
        aria-pressed={isCurrent}
        data-autofocus={isCurrent || undefined}
        onClick={() => choose(code)}
      >
        {name}
      </ActionButton>
    );
  });
  return <AlertDialog title={label('app_str_select_language', 'Select language')} choices={choices} />;
}
