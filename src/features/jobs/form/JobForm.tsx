import { ask, orRenew } from '@/api/ask';
import { createUpdateJob, jobDetails } from '@/api/jobs';
import { Fields, FormScreen } from '@/components/Form';
import { MissingPictures } from '@/components/picking/MissingPictures';
import { useStoredPictures } from '@/components/picking/useStoredPictures';
import { useEdits } from '@/components/useEdits';
import { useSendOnce } from '@/components/useSendOnce';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { act } from '@/core/MyApp';
import { mediumHaptic } from '@/platform/device';
import { AboutFields } from './AboutFields';
import styles from './form.module.css';
import { draftOf, type JobDraft, jobToSend, toldOf } from './jobDraft';
import { PictureField } from './PictureField';
import { RequirementFields } from './RequirementFields';

interface JobFormProps {
  title: string;
  submitText: string;
  start: JobDraft;
  onSaved: () => void;
}

/** The form for a new job, or for changes to the one that it starts with. */
export function JobForm({ title, submitText, start, onSaved }: JobFormProps) {
  const { draft, change, hasChanges, onTopOf, asksFirst } = useEdits(start, {
    together: [['address', 'location_id'], ['description']],
    lists: ['skills', 'degrees'],
    required: ['skills'],
  });
  const pictures = useStoredPictures(draft.picture === '' ? [] : [draft.picture]);
  useUnsavedChanges(hasChanges);

  const load = async (job_vacancy_id: string) =>
    draftOf((await orRenew(ask(jobDetails, { job_vacancy_id }))).data, start.site_id);

  const sendOnce = useSendOnce(start.id, async (id) => (await load(id)).title);
  const save = (): Promise<boolean> =>
    act(async () => {
      await sendOnce(draft.title, async (id) => {
        const stored = id === '' ? start : await load(id);
        if (asksFirst(stored, toldOf, save)) return;
        const job = onTopOf(stored);
        const [picture] = await pictures.files([job.picture]);
        await ask(createUpdateJob, { ...jobToSend(job), image_url: picture! });
        onSaved();
      });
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
