import { Spinner } from '@/components/Spinner';
import { Sheet } from '@/components/sheets/Sheet';
import { label } from '@/core/LanguageLabels';
import { Observable, useObservable } from '@/core/observable';
import styles from './ShowDataUploading.module.css';

/** How many documents have gone up, of all: "2/5". Whoever uploads them sets it. */
export const docUploadCount = new Observable('');

/** Shown while documents go up one after the other. */
export function ShowDataUploading() {
  const count = useObservable(docUploadCount);
  const name = label('app_str_uploading_documents', 'Uploading Documents');
  return (
    <Sheet label={name}>
      <p className={styles.uploading} role="status">
        <Spinner size={26} />
        {name} {count}
      </p>
    </Sheet>
  );
}
