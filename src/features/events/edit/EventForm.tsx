import { Info } from 'lucide-react';
import { useId } from 'react';
import { ask, orRenew } from '@/api/ask';
import { createEvent } from '@/api/events';
import { CoverPage } from '@/components/CoverPage';
import { Fields, Form } from '@/components/Form';
import { CheckedChoice, LabelledField, SwitchRow } from '@/components/fields';
import { Picture } from '@/components/Picture';
import { ImageSelection } from '@/components/picking/ImageSelection';
import { MissingPictures } from '@/components/picking/MissingPictures';
import { useStoredPictures } from '@/components/picking/useStoredPictures';
import { usePictureAddress } from '@/components/pictures/usePictureAddress';
import { SocialButton } from '@/components/SocialButton';
import { useEdits } from '@/components/useEdits';
import { useSendOnce } from '@/components/useSendOnce';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { AssetPath } from '@/core/AssetPath';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { starred } from '@/core/starred';
import { refreshPosition } from '../position';
import { eventsRefresh, loadEvent } from '../shared';
import { AboutFields } from './AboutFields';
import styles from './edit.module.css';
import { draftOf, type EventDraft, eventToSend, linkToSave, required, TOGETHER, toldOf } from './eventDraft';
import { OrganizerFields } from './OrganizerFields';
import { PlaceFields } from './PlaceFields';
import { ScheduleFields } from './ScheduleFields';

interface EventFormProps {
  title: string;
  /** The event that the form begins with. Has to stay the same while the form is open. */
  start: EventDraft;
  /** Called with the event's id once it is saved. */
  onSaved: (id: string) => void;
}

/** The form for a new event, or for changes to a stored one. */
export function EventForm({ title, start, onSaved }: EventFormProps) {
  const { draft, change, hasChanges, onTopOf, asksFirst } = useEdits(start, {
    together: TOGETHER,
    lists: ['event_organizers'],
  });
  const fields = { value: draft, start, onChange: change };
  const pictures = useStoredPictures(draft.cover === '' ? [] : [draft.cover]);
  // A stored cover that can't be loaded can't be sent back either.
  const cover = pictures.problems.length > 0 ? '' : draft.cover;
  const form = useId();
  useUnsavedChanges(hasChanges);

  const sendOnce = useSendOnce(start.id, async (id) => (await loadEvent(id)).title);
  const save = () => act(() => sendOnce(draft.title, send));

  async function send(id: string): Promise<void> {
    if (id === '') await refreshPosition();
    const stored = id === '' ? start : draftOf(await orRenew(loadEvent(id)));
    if (asksFirst(stored, toldOf, save)) return;
    const event = onTopOf(stored);
    const [picture] = await pictures.files([event.cover]);
    const { data } = await ask(createEvent, {
      ...eventToSend({ ...event, external_link: linkToSave(event, [draft, stored]) }),
      cover_image: picture!,
    });
    eventsRefresh.raise();
    onSaved(data.id);
  }

  const terms = label('app_str_enter_terms_conditions', 'Enter terms & conditions');
  return (
    <CoverPage
      title={title}
      coverHeight={200}
      cover={<Cover form={form} cover={cover} onChange={(picked) => change({ cover: picked })} />}
    >
      <Form id={form} onSubmit={save}>
        <Fields>
          <MissingPictures pictures={pictures} />
          <AboutFields {...fields} />
          <ScheduleFields {...fields} />
          <PlaceFields {...fields} />
          <SwitchRow
            text={label('app_str_allow_view_attendes_msg', 'Would you like to allow users to view attendees list ?')}
            isOn={draft.allow_attendees}
            onChange={(allow_attendees) => change({ allow_attendees })}
          />
          <OrganizerFields {...fields} />
          <LabelledField
            labelText={starred(label('app_str_terms_and_condition', 'Terms & Conditions'))}
            hint={terms}
            value={draft.terms_conditions}
            onChange={(terms_conditions) => change({ terms_conditions })}
            minLines={5}
            maxLength={2000}
            autoCapitalize="sentences"
            customValidator={(text) => required(text, terms)}
          />
          <SocialButton type="submit" text={label('app_str_submit', 'Submit')} />
        </Fields>
      </Form>
    </CoverPage>
  );
}

interface CoverProps {
  /** The form's id: the cover stands outside it. */
  form: string;
  cover: EventDraft['cover'];
  onChange: (picked: File) => void;
}

function Cover({ form, cover, onChange }: CoverProps) {
  const address = usePictureAddress(cover);
  return (
    <CheckedChoice
      form={form}
      className={styles.cover}
      problem={cover === '' && label('app_str_select_cover_photo', 'Select event cover photo')}
    >
      <button type="button" onClick={() => new ImageSelection(onChange).pickImage()}>
        {cover === '' ? (
          <span className={styles.addCover}>
            <img src={AssetPath.add_image} alt="" />
            {starred(label('app_str_add_cover', 'Add cover'))}
          </span>
        ) : (
          <>
            <Picture src={address} />
            <span className={styles.replaceCover}>
              {label('app_str_replace_cover', 'Tap on image to replace')}
              <Info size={16} aria-hidden="true" />
            </span>
          </>
        )}
      </button>
    </CheckedChoice>
  );
}
