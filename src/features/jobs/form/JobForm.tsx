import { useState } from 'react';
import { ask } from '@/api/ask';
import { createUpdateJob } from '@/api/jobs';
import { Fields, FormScreen } from '@/components/Form';
import { MissingPictures } from '@/components/picking/MissingPictures';
import { useStoredPictures } from '@/components/picking/useStoredPictures';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { act } from '@/core/MyApp';
import { mediumHaptic } from '@/platform/device';
import { AboutFields } from './AboutFields';
import styles from './form.module.css';
import { type JobDraft, jobToSend } from './jobDraft';
import { PictureField } from './PictureField';
import { RequirementFields } from './RequirementFields';

interface JobFormProps {
  title: string;
  submitText: string;
  /** Stays the same while the form is open. */
  start: JobDraft;
  onSaved: () => void;
}

/** Posts a job, or changes the one that it starts with. */
export function JobForm({ title, submitText, start, onSaved }: JobFormProps) {
  const [draft, setDraft] = useState(start);
  const change = (changed: Partial<JobDraft>) => setDraft((before) => ({ ...before, ...changed }));
  const pictures = useStoredPictures(draft.picture === '' ? [] : [draft.picture]);
  useUnsavedChanges((Object.keys(start) as (keyof JobDraft)[]).some((key) => draft[key] !== start[key]));

  const save = () =>
    act(async () => {
      const [picture] = await pictures.files();
      await ask(createUpdateJob, { ...jobToSend(draft), image_url: picture! });
      onSaved();
    });

  return (
    <FormScreen title={title} submitText={submitText.toUpperCase()} onSubmit={save} onWrong={mediumHaptic}>
      <Fields className={styles.form}>
        <AboutFields value={draft} onChange={change} />
        <RequirementFields value={draft} onChange={change} />
        <PictureField value={draft.picture} onChange={(picture) => change({ picture })} />
        <MissingPictures pictures={pictures} />
      </Fields>
    </FormScreen>
  );
}
