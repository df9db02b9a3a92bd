import { ask } from '@/api/ask';
import { createUpdateJob, jobDetails } from '@/api/jobs';
import { Fields, FormScreen } from '@/components/Form';
import { MissingPictures } from '@/components/picking/MissingPictures';
import { useStoredPictures } from '@/components/picking/useStoredPictures';
import { useEdits } from '@/components/useEdits';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { act } from '@/core/MyApp';
import { mediumHaptic } from '@/platform/device';
import { AboutFields } from './AboutFields';
import styles from './form.module.css';
import { draftOf, type JobDraft, jobToSend } from './jobDraft';
import { PictureField } from './PictureField';
import { RequirementFields } from './RequirementFields';

interface JobFormProps {
  title: string;
  submitText: string;
  start: JobDraft;
  onSaved: () => void;
}

/** Posts a job, or changes the one that it starts with. */
export function JobForm({ title, submitText, start, onSaved }: JobFormProps) {
  const { draft, change, hasChanges, onTopOf } = useEdits(start, {
    together: [['address', 'location_id']],
    lists: ['skills', 'degrees'],
  });
  const pictures = useStoredPictures(draft.picture === '' ? [] : [draft.picture]);
  useUnsavedChanges(hasChanges);

  const save = () =>
    act(async () => {
      const { id, site_id } = start;
      const job = onTopOf(id === '' ? start : draftOf((await ask(jobDetails, { job_vacancy_id: id })).data, site_id));
      const [picture] = await pictures.files([job.picture]);
      await ask(createUpdateJob, { ...jobToSend(job), image_url: picture! });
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
