import { label } from '@/core/LanguageLabels';
import { PillButton } from '../PillButton';
import styles from './MissingPictures.module.css';
import type { StoredFiles } from './useStoredPictures';

/** Stands under a form's pictures or documents, and shows only while some of them can't be had. */
export function MissingPictures({ pictures: { problems, retry, notice } }: { pictures: StoredFiles }) {
  if (problems.length === 0) return null;
  return (
    <div ref={notice} className={styles.missing} role="alert">
      {problems.map((problem) => (
        <p key={problem}>{problem}</p>
      ))}
      <PillButton onClick={retry}>{label('app_str_retry', 'Retry')}</PillButton>
    </div>
  );
}
