import { Fields, FormScreen } from '@/components/Form';
import { LabelledField, PickerField, SelectField } from '@/components/fields';
import type { ListEntry } from '@/components/ListSelection';
import { Note } from '@/components/Note';
import { type StoredFiles, useStoredPictures } from '@/components/picking/useStoredPictures';
import { searchPlace } from '@/components/places';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell, MyApp } from '@/core/MyApp';
import { starred } from '@/core/starred';
import { useClose, useStack } from '@/navigation/hooks';
import { adKinds } from '../store';
import { type AdDraft, loadMainCategories } from './adDraft';
import { CityField } from './CityField';
import { ListField } from './ListField';
import { Pictures } from './Pictures';
import { Videos } from './Videos';

interface SubmitAFreeAddPage2Props {
  isNew?: boolean;
  value: AdDraft;
  onChange: (changes: Partial<AdDraft>) => void;
  /** Whether a save leaves the pictures as they are. */
  keepsPictures?: boolean;
  /**
   * Saves the ad. `files` fetches the stored pictures: a save that changes any picture sends all of them again. Returns
   * false if the member has to answer a question first, after which it calls `submit`.
   */
  onSave: (files: StoredFiles['files'], submit: () => unknown) => Promise<boolean>;
  /** The main categories, where they are at hand. */
  categories?: readonly ListEntry[];
}

const LONGEST = 10_000;
const NONE: AdDraft['pictures'] = [];

/** The form of new and edited ads. Closes with "saved". */
export function SubmitAFreeAddPage2(props: SubmitAFreeAddPage2Props) {
  const { isNew = false, value, onChange: change, keepsPictures = false, onSave, categories } = props;
  const stack = useStack();
  const close = useClose<'saved'>();
  const pictures = useStoredPictures(keepsPictures ? NONE : value.pictures);

  async function submit(): Promise<void> {
    if (!(await fetchOrTell(pictures.files))) return;
    let isSaved = false;
    await act(async () => {
      isSaved = await onSave(pictures.files, submit);
    });
    if (!isSaved) return;
    MyApp.showSuccess(
      isNew
        ? label('app_str_ad_saved', "Advertisement saved successfully. It's under review.")
        : label('app_str_ad_updated', 'Advertisement updated successfully'),
    );
    close('saved');
  }

  const title = label('app_str_title', 'Title');
  const description = label('app_str_description', 'Description');
  const price = label('app_str_marketplace_add_ads_price', 'Price');
  const location = label('app_str_marketplace_add_ads_location', 'Location');
  return (
    <FormScreen
      title={isNew ? label('app_str_marketplace_add_ads', 'New ad') : label('app_str_marketplace_edit_ads', 'Edit ad')}
      submitText={label('app_str_submit', 'Submit')}
      onSubmit={submit}
    >
      <Fields>
        {!isNew && (
          <Note>
            {label('app_str_ad_checked_again', 'After a change, others see your ad only once the club has checked it.')}
          </Note>
        )}
        <LabelledField
          labelText={starred(title)}
          hint={title}
          value={value.name}
          onChange={(name) => change({ name })}
          maxLength={LONGEST}
          autoCapitalize="sentences"
          customValidator={(text) =>
            text.trim() === '' && label('app_str_ad_title_empty', "'Title' field cannot be empty")
          }
        />
        <SelectField
          labelText={label('app_str_ad_type', 'Type')}
          hint={label('app_str_marketplace_add_ads_type', 'Select type')}
          options={adKinds().map(([kind, text]) => ({ value: kind, text }))}
          value={value.ads_type}
          onChange={(ads_type) => change({ ads_type })}
        />
        <LabelledField
          labelText={starred(description)}
          hint={description}
          value={value.descriptions}
          onChange={(descriptions) => change({ descriptions })}
          minLines={3}
          maxLength={LONGEST}
          autoCapitalize="sentences"
          customValidator={(text) =>
            text.trim() === '' && label('app_str_ad_description_empty', "'Description' field cannot be empty")
          }
        />
        <ListField
          labelText={label('app_str_category', 'Category')}
          hint={
            isNew
              ? label('app_str_select_parent_category', 'Select Parent Category')
              : label('app_str_select_ad_category', 'Select Category')
          }
          value={value.parent_category_id}
          load={async () => categories ?? loadMainCategories()}
          onChange={({ id }) => change({ parent_category_id: id })}
        />
        <CityField isNew={isNew} value={value} onChange={change} />
        <LabelledField
          labelText={price}
          hint={price}
          value={value.price}
          onChange={(price) => change({ price })}
          inputMode="decimal"
        />
        <PickerField
          labelText={location}
          hint={label('app_str_select_location', 'Add Location')}
          value={value.address}
          onChoose={() => searchPlace(stack, ({ main_text }) => change({ address: main_text }))}
        />
        <Pictures
          value={value.pictures}
          stored={pictures}
          onAdd={(picture) => change({ pictures: [...value.pictures, picture] })}
          onRemove={(index) => change({ pictures: value.pictures.toSpliced(index, 1) })}
        />
        <Videos value={value.video_link} onChange={(video_link) => change({ video_link })} />
      </Fields>
    </FormScreen>
  );
}
