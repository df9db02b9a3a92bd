/*
 * Lets the member pick the app's language and moves on to the sign-in. The stored choice is marked
 * when the page opens. A tap stores the new one, loads its texts and then leaves the page, by a
 * way that depends on whether the texts came.
 */
import { CircleCheck } from 'lucide-react';
import { useEffect, useState } from 'react';
import { AuthHead } from '@/components/AuthHead';
import { languages } from '@/components/languages';
import { globals } from '@/core/globals';
import { type LanguageCode, LanguageLabels, label, spokenIn } from '@/core/LanguageLabels';
import { Pref } from '@/core/Pref';
import { useStack } from '@/navigation/hooks';
import { PageTitle } from '@/navigation/PageTitle';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { LoginScreen } from '..';
import styles from './ChooseLanguageScreen.module.css';

/** The choice of a language, shown at each start until one has been chosen. */
export function ChooseLanguageScreen() {
  const stack = useStack();
  // Undefined until the stored code has been read, so no button is marked at first.
  const [chosen, setChosen] = useState<string>();
  useEffect(() => {
    // With nothing stored the code is empty and 'hi' is marked. That is only a mark: nothing is
    // stored before a tap.
    void Pref.getString(Pref.currentAppLanguage).then((code) => setChosen(code || 'hi'));
  }, []);

  async function choose(code: LanguageCode): Promise<void> {
    // Marks the button at once, without waiting for the storage and the texts.
    setChosen(code);
    // Stored before the texts are loaded, since `setGlobalLanguageLabels` isn't handed the code.
    await Pref.setString(Pref.currentAppLanguage, code);
    await Pref.setBool(Pref.firstTimeOpen, false);
    await LanguageLabels.setGlobalLanguageLabels();
    // If the texts of this language haven't come, the start page asks for them again.
    if (!globals.languageLabelsString) RouteGenerator.newNamedPageRemovingAll(RouteGenerator.START_PAGE);
    else RouteGenerator.newPageReplacement(stack, <LoginScreen />);
  }

  return (
    <main className={styles.page}>
      <AuthHead isLow />
      <PageTitle className={styles.title}>{label('app_str_choose_language', 'Choose your language')}</PageTitle>
      <div className={styles.languages}>
        {languages().map(([code, name]) => (
          <button
            type="button"
            key={code}
            lang={spokenIn(code)}
            aria-pressed={chosen === code}
            onClick={() => choose(code)}
          >
            {name}
            {chosen === code && <CircleCheck size={20} />}
          </button>
        ))}
      </div>
    </main>
  );
}
