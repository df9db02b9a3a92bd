import { ask } from '@/api/ask';
import { deleteJob as deletion } from '@/api/jobs';
import { askToDelete } from '@/components/dialogs/askFirst';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';

/** Asks whether to delete a job, then does it and tells how that went. `onDeleted` loads anew what shows the job. */
export function deleteJob(id: string, onDeleted: () => unknown): void {
  const question = label('app_str_delete_job', 'Do you want to delete this job ?');
  const loss = label('app_str_delete_job_applications', 'Nobody can see its applicants and their resumes after that.');
  askToDelete(`${question} ${loss}`, async () => {
    const isDeleted = await act(async () => {
      MyApp.showSnackBar(label('app_str_deleting', 'Deleting...'), { loading: true });
      await ask(deletion, { job_vacancy_id: id }).finally(MyApp.removeBusyMessages);
      MyApp.showSuccess(label('app_str_success', 'Success!'));
    });
    if (isDeleted) onDeleted();
  });
}
