import { label } from '@/core/LanguageLabels';
import { PillButton } from '../PillButton';
import styles from './MissingPictures.module.css';
import type { StoredFiles } from './useStoredPictures';

/** Tells which of a form's pictures or documents couldn't be loaded, with a Retry. Nothing if all could. */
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
