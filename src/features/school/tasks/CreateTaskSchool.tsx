/*
 * Loads the catalogue of classes and subjects first and mounts the form only once that data is
 * there. The form holds the draft in three texts, which the name field and the two choice fields
 * fill. A choice field opens a list on a page of its own, and the id picked there comes back
 * through onChange into the draft. Submitting sends the draft, tells the member of the success and
 * closes the page.
 */
import { useState } from 'react';
import { ask } from '@/api/ask';
import { createUpdateTask } from '@/api/school';
import { Fields, FormScreen } from '@/components/Form';
import { CheckedChoice, LabelledField, PickerField } from '@/components/fields';
import { choicesFrom, ListSelection } from '@/components/ListSelection';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadForm } from '@/components/placeholders/LoadForm';
import { Screen } from '@/components/Screen';
import { useLoad } from '@/components/useLoad';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { starred } from '@/core/starred';
import { useClose, useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { loadCatalogue } from '../catalogue';

/** The form for a new task of a class. Closes with "new" once that is saved. */
export function CreateTaskSchool({ siteId }: { siteId: string }) {
  const page = useLoad('catalogue', loadCatalogue);
  // Stands after the only hook of this component, so the early return leaves the order of hooks
  // the same. Until there is data, LoadedPage gets the load and its placeholder.
  if (page.data) return <TaskForm siteId={siteId} {...page.data} />;
  return (
    <Screen title="" name={label('app_str_add_task', 'Add task')}>
      <LoadedPage page={page} placeholder={<LoadForm />} />
    </Screen>
  );
}

interface TaskFormProps {
  siteId: string;
  classes: readonly string[];
  subjects: readonly string[];
}

function TaskForm({ siteId, classes, subjects }: TaskFormProps) {
  const close = useClose<'new'>();
  const [name, setName] = useState('');
  const [schoolClass, setSchoolClass] = useState('');
  const [subject, setSubject] = useState('');
  // One entry is enough to count as a change: with just a class picked, leaving would already lose
  // something.
  useUnsavedChanges(name !== '' || schoolClass !== '' || subject !== '');

  const save = () =>
    act(async () => {
      // If this request rejects, the two steps below are skipped, so the form stays open and keeps
      // what was entered.
      const { message } = await ask(createUpdateTask, {
        site_id: siteId,
        class_name: schoolClass,
        subject_name: subject,
        task_name: name,
      });
      MyApp.showSuccess(message);
      close('new');
    });

  return (
    <FormScreen title="" submitText={label('app_str_add_task', 'Add task')} onSubmit={save}>
      <Fields>
        <LabelledField
          labelText={starred(label('app_str_task_name', 'Task name'))}
          hint={label('app_str_enter_task_name', 'Enter task name')}
          value={name}
          onChange={setName}
          maxLength={30}
          maxLines={1}
          customValidator={(text) => text.trim() === '' && label('app_str_task_name_missing', 'Please enter task name')}
        />
        <ChoiceField
          labelText={starred(label('app_str_class', 'Class'))}
          hint={label('app_str_select_class', 'Select class')}
          missing={label('app_str_class_missing', 'Please select class name')}
          texts={classes}
          value={schoolClass}
          onChange={setSchoolClass}
        />
        <ChoiceField
          labelText={starred(label('app_str_subject', 'Subject'))}
          hint={label('app_str_select_subject', 'Select subject')}
          missing={label('app_str_subject_missing', 'Please select subject name')}
          texts={subjects}
          value={subject}
          onChange={setSubject}
        />
      </Fields>
    </FormScreen>
  );
}

interface ChoiceFieldProps {
  labelText: string;
  hint: string;
  /** Says that nothing has been chosen yet. */
  missing: string;
  texts: readonly string[];
  /**
   * Empty as long as nothing is chosen, which is what brings up the text in missing.
   */
  value: string;
  onChange: (text: string) => void;
}

/** A field for one of several names, which is chosen on a page of its own. */
function ChoiceField({ missing, texts, onChange, ...field }: ChoiceFieldProps) {
  const openPage = useOpenPage();
  // The id of the picked item becomes the field's value and is later sent as the class or subject
  // name. The ids that choicesFrom gives must therefore be the names themselves, not positions or
  // display texts.
  const choose = () =>
    openPage(
      <ListSelection
        title=""
        name={field.hint}
        items={choicesFrom(texts)}
        selected={field.value}
        onSelect={({ id }) => {
          // Not awaited, so the choice doesn't depend on how the haptic call ends.
          void lightHaptic();
          onChange(id);
        }}
      />,
    );
  // The value stands behind the spread so that it replaces the raw one from field. Only the
  // display goes through choiceText; the list's selection and the check for an empty value use the
  // raw text.
  return (
    <CheckedChoice problem={field.value === '' && missing}>
      <PickerField {...field} value={choiceText(field.value)} onChoose={choose} />
    </CheckedChoice>
  );
}
