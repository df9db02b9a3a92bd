/*
 * Lets the member write a letter that starts from a template with the names and the date filled
 * in. The template is loaded first, then the editor takes over the text and keeps it; this screen
 * reads it back only for the preview. The preview sends the letter, and its result travels back
 * through here to the list of templates.
 */
import { useRef, useState } from 'react';
import { ask } from '@/api/ask';
import { masterVariablesList, templateDetails } from '@/api/letters';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { HtmlEditor, type HtmlEditorHandle } from '@/components/html/HtmlEditor';
import { LoadedPage } from '@/components/LoadedPage';
import { PillButton } from '@/components/PillButton';
import { LoadTexts } from '@/components/placeholders/LoadTexts';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { LetterPreviewScreen } from './LetterPreviewScreen';
import { getReplacedVariableContent, type Letter } from './letter';
import styles from './letters.module.css';

/** Writes a letter, beginning with what its template says. Closes with "sent" once it is on its way. */
export function HtmlEditorExample({ letter }: { letter: Letter }) {
  const openPage = useOpenPage();
  const close = useClose<'sent'>();
  // Empty until the template has loaded and the editor is drawn. The buttons that use it are
  // missing or disabled until then.
  const editor = useRef<HtmlEditorHandle>(null);
  // Turns true with the first change and stays so, even if the change is undone.
  const [isChanged, setChanged] = useState(false);
  useUnsavedChanges(isChanged);

  const { id, name } = letter.template;
  const page = useLoad(id, async () => {
    // Asks which variables templates can have. The reply isn't used yet: the app fills in three of them by itself.
    ask(masterVariablesList).catch(() => {});
    const { content } = (await ask(templateDetails, { template_id: id })).data;
    // Wrapped in an object because the checks below ask whether there is data: a blank template
    // gives "", which would count as not loaded.
    return { start: getReplacedVariableContent(content, letter) };
  });

  function preview(): void {
    // Read at the moment of the tap, so the preview gets a fixed copy of the letter.
    const html = editor.current!.html();
    if (html === '') {
      MyApp.showSnackBar(label('app_str_letter_empty', 'Please write your letter first.'));
      return;
    }
    openPage(<LetterPreviewScreen letter={letter} html={html} />, {
      // Leaving the preview without sending gives no result, and the editor stays open with its
      // text.
      callback: (result?: 'sent') => result && close(result),
    });
  }

  // The buttons at the foot are there but disabled during loading, work once there is data, and
  // are gone if loading failed with nothing to show.
  return (
    <Screen
      title={name}
      actions={page.data && <AppBarActionButton text={label('app_str_preview', 'Preview')} onClick={preview} />}
      footer={
        (page.data !== null || page.failure === null) && (
          <div className={styles.steps}>
            <PillButton disabled={!page.data} onClick={() => editor.current!.undo()}>
              {label('app_str_undo', 'Undo')}
            </PillButton>
            <PillButton disabled={!page.data} onClick={() => editor.current!.clear()}>
              {label('app_str_reset', 'Reset')}
            </PillButton>
            <PillButton disabled={!page.data} onClick={() => editor.current!.redo()}>
              {label('app_str_redo', 'Redo')}
            </PillButton>
          </div>
        )
      }
    >
      <LoadedPage page={page} placeholder={<LoadTexts />}>
        {({ start }) => (
          <HtmlEditor
            ref={editor}
            name={name}
            hint={`${label('app_str_your_text_here', 'Your text here')}...`}
            start={start}
            height={550}
            isLetter
            onChange={() => setChanged(true)}
          />
        )}
      </LoadedPage>
    </Screen>
  );
}
