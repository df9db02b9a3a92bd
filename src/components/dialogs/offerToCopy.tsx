import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { showDialog } from '@/navigation/RouteGenerator';
import { copyText, type Shared } from '@/platform/share';
import { AlertDialog } from './AlertDialog';
import styles from './offerToCopy.module.css';

/** Shows a text to share with a button that copies it, for browsers that let a page copy during a tap only. */
export function offerToCopy({ text, files = [] }: Shared & { text: string }): void {
  const copy = () =>
    copyText(text).then(() => {
      close();
      MyApp.showSuccess(label('app_str_copied', 'Copied'), 'toast');
    }, MyApp.showFailure);
  const close = showDialog(
    <AlertDialog
      actions={[
        { text: label('app_str_copy', 'Copy'), run: copy },
        { text: label('app_str_dialog_logout_negative_button_label', 'Cancel'), run: () => close(), destructive: true },
      ]}
    >
      {files.length > 0 && <p>{label('app_str_share_downloaded', 'The picture is among your downloads.')}</p>}
      <p>{label('app_str_copy_to_share', 'Copy this text, and paste it wherever you want to share it.')}</p>
      <p className={styles.text}>{text.trim()}</p>
    </AlertDialog>,
  );
}
