import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { BackButton } from '@/components/Screen';
import { WebPage } from '@/components/web/WebPage';
import { label } from '@/core/LanguageLabels';
import { Styles } from '@/core/Styles';
import { useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import styles from './LinkWebview.module.css';

/** The page of a link that the app has no screen for. */
export function LinkWebview({ url }: { url: string }) {
  const close = useClose();
  function askToLeave(): void {
    const closeDialog = showDialog(
      <AlertDialog
        title={label('app_str_want_to_exit', 'Do you want to exit')}
        actions={[
          { text: label('app_str_no', 'No'), run: () => closeDialog() },
          {
            text: label('app_str_yes', 'Yes'),
            run: () => {
              closeDialog();
              close();
            },
          },
        ]}
      />,
    );
  }
  return (
    <>
      <header className={styles.bar}>
        <BackButton />
        <h1 style={Styles.smallTextBold()}>{url}</h1>
      </header>
      <main className={styles.page}>
        <WebPage url={url} onFirstPage={askToLeave} />
      </main>
    </>
  );
}
