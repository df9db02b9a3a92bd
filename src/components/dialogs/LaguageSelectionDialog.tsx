import { Apis } from '@/api/Apis';
import { updatelanguage } from '@/api/accounts';
import { succeeded } from '@/api/operation';
import { failureText } from '@/api/transport';
import { type LanguageCode, label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { ActionButton } from '../ActionButton';
import { isCurrentLanguage, languages } from '../languages';
import { AlertDialog } from './AlertDialog';
import styles from './LaguageSelectionDialog.module.css';

/** The new language counts once the back end knows it; the app then starts anew in it. */
async function choose(code: LanguageCode): Promise<void> {
  try {
    const reply = await withLoading(Apis.getApiClient().send(updatelanguage, { language: code }));
    if (!succeeded(reply)) {
      MyApp.showSnackBar(textOf(reply.message));
      return;
    }
    await Pref.setString(Pref.currentAppLanguage, code);
    RouteGenerator.newNamedPageRemovingAll(RouteGenerator.START_PAGE);
  } catch (error) {
    MyApp.showSnackBar(failureText(error));
  }
}

/** The language choice of the side menu. */
export function LaguageSelectionDialog({ currentLanguage }: { currentLanguage: string }) {
  const choices = languages().map(([code, name]) => {
    const isCurrent = isCurrentLanguage(code, currentLanguage);
    return (
      <ActionButton
        key={code}
        className={styles.language}
        lang={code === 'zv' ? 'hi' : code}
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
