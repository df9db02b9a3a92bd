import { Upload } from 'lucide-react';
import { ChosenField } from '@/components/fields';
import { PillButton } from '@/components/PillButton';
import { FilePick } from '@/components/picking/FilePick';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import styles from './ChooseResume.module.css';

/** The file that the member chose last. Their next application begins with it. */
export const resume = memberValue<File | null>(null);

function choose(): Promise<void> {
  // The message about the last file no longer holds.
  MyApp.hideMessage();
  return new FilePick((_, file) => resume.set(file)).pickResume(() => resume.set(null));
}

export function ChooseResume() {
  const file = useObservable(resume);
  return (
    <ChosenField
      title={label('app_str_resume_*', 'Resume *')}
      note={label('app_str_updated_resume', 'Be sure to include an updated resume')}
      problem={!file && label('app_str_resume_empty', 'Resume is mandatory')}
    >
      <p className={file ? styles.name : styles.none}>{file?.name ?? label('app_str_choose_file', 'Choose File')}</p>
      <PillButton isFilled Icon={Upload} onClick={choose}>
        {label('app_str_upload_resume', 'Upload Resume')}
      </PillButton>
      <small className={styles.kinds}>{label('app_str_resume_kinds', 'DOC,DOCX,PDF (2 MB)')}</small>
    </ChosenField>
  );
}
