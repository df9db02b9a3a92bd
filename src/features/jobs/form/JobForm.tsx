import { useRef } from 'react';
import { ask, orRenew } from '@/api/ask';
import { isSameText } from '@/api/isSameText';
import { createUpdateJob, jobDetails } from '@/api/jobs';
import { HasArrivedBefore } from '@/api/sendChange';
import { Fields, FormScreen } from '@/components/Form';
import { MissingPictures } from '@/components/picking/MissingPictures';
import { useStoredPictures } from '@/components/picking/useStoredPictures';
import { useEdits } from '@/components/useEdits';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { act } from '@/core/MyApp';
import type { Read } from '@/core/record';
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

/** The form for a new job, or for changes to the one that it starts with. */
export function JobForm({ title, submitText, start, onSaved }: JobFormProps) {
  const { draft, change, hasChanges, onTopOf } = useEdits(start, {
    together: [['address', 'location_id']],
    lists: ['skills', 'degrees'],
  });
  const pictures = useStoredPictures(draft.picture === '' ? [] : [draft.picture]);
  useUnsavedChanges(hasChanges);

  /** Empty until the job is on the back end. */
  const id = useRef(start.id);
  /** The titles under which this form has sent a new job. */
  const titles = useRef<string[]>([]);

  const load = async (job_vacancy_id: string) =>
    draftOf((await orRenew(ask(jobDetails, { job_vacancy_id }))).data, start.site_id);

  async function send(): Promise<void> {
    const job = onTopOf(id.current === '' ? start : await load(id.current));
    const [picture] = await pictures.files([job.picture]);
    titles.current.push(job.title);
    await ask(createUpdateJob, { ...jobToSend(job), image_url: picture! });
  }

  /** Saves the job. If an earlier try has arrived after all, that job is changed instead of making another. */
  async function sendOnce(): Promise<void> {
    try {
      await send();
    } catch (failure) {
      if (!(failure instanceof HasArrivedBefore)) throw failure;
      const arrived = await load((failure.reply as Read<typeof createUpdateJob.reply>).data.id);
      // The job that has arrived may be another one, which the member left unfinished.
      if (!titles.current.some((title) => isSameText(arrived.title, title))) throw failure;
      id.current = arrived.id;
      await send();
    }
  }

  const save = () =>
    act(async () => {
      await sendOnce();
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
