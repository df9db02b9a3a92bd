import { Plus, Trash2 } from 'lucide-react';
import { askToDelete } from '@/components/dialogs/askFirst';
import { CheckedChoice } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { PillButton } from '@/components/PillButton';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { useOpenPage } from '@/navigation/hooks';
import styles from './edit.module.css';
import type { DraftProps } from './eventDraft';
import { OrganizerScreen } from './OrganizerScreen';

export function OrganizerFields({ value, start, onChange }: DraftProps) {
  const openPage = useOpenPage();
  const organizers = value.event_organizers;
  // A new event needs an organiser. A stored one may have none.
  const isNeeded = start.id === '';
  const title = label('app_str_organizers', 'Organizers');

  const add = () =>
    openPage(<OrganizerScreen onAdd={(organizer) => onChange({ event_organizers: [...organizers, organizer] })} />);
  const remove = (index: number) =>
    askToDelete(label('app_str_alert_delete_event_org', 'Are you sure you want to delete event organizer?'), () =>
      onChange({ event_organizers: organizers.toSpliced(index, 1) }),
    );

  return (
    <CheckedChoice
      problem={
        isNeeded &&
        organizers.length === 0 &&
        label('app_str_empty_organizer_list', 'Please add at least one organiser')
      }
    >
      <header className={styles.organizers}>
        <h2>{isNeeded ? starred(title) : title}</h2>
        <PillButton Icon={Plus} onClick={add}>
          {label('app_str_add_new', 'Add new')}
        </PillButton>
      </header>
      <ul>
        {organizers.map(({ name, email, phone }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same person may be there twice
          <li key={index} className={styles.organizer}>
            <div>
              <p>{name}</p>
              <p>{email}</p>
              <p>{phone}</p>
            </div>
            <IconButton name={`${label('app_str_delete', 'Delete')}: ${name}`} onClick={() => remove(index)}>
              <Trash2 size={20} />
            </IconButton>
          </li>
        ))}
      </ul>
    </CheckedChoice>
  );
}
