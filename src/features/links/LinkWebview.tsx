/*
 * Shows a link's page under a bar that carries its address. `WebPage` does the browsing and calls
 * back through `onFirstPage`, on which a dialog asks whether to leave. Only "Yes" closes this
 * page.
 */
import { AppBar } from '@/components/AppBar';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { BackButton } from '@/components/Screen';
import { label } from '@/core/LanguageLabels';
import { useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import styles from './LinkWebview.module.css';
import { WebPage } from './web/WebPage';

/** The page of a link that the app has no screen for. */
export function LinkWebview({ url }: { url: string }) {
  const close = useClose();
  // Goes to `WebPage` too, so both use the same words.
  const question = {
    text: label('app_str_want_to_exit', 'Do you want to exit'),
    yes: label('app_str_yes', 'Yes'),
    no: label('app_str_no', 'No'),
  };
  function askToLeave(): void {
    // The actions may name `closeDialog` before it has a value, because they run only on a later
    // press.
    const closeDialog = showDialog(
      <AlertDialog
        title={question.text}
        actions={[
          { text: question.no, run: () => closeDialog() },
          {
            text: question.yes,
            // The dialog goes first, so that it can't outlast the page it asks about.
            run: () => {
              closeDialog();
              close();
            },
          },
        ]}
      >
        {label('app_str_exit_closes_page', 'This closes the web page, not the app.')}
      </AlertDialog>,
    );
  }
  return (
    <>
      <AppBar className={styles.bar} title={url} start={<BackButton />} />
      <main className={styles.page}>
        <WebPage url={url} question={question} onFirstPage={askToLeave} />
      </main>
    </>
  );
}
