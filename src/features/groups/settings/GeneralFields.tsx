import { ask } from '@/api/ask';
import { getSubAssetByAsset } from '@/api/groups';
import { SelectField, SwitchRow } from '@/components/fields';
import { PillButton } from '@/components/PillButton';
import { useLoad } from '@/components/useLoad';
import { choiceText } from '@/core/choiceText';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { categoryProblem, type SettingsProps } from './groupSettings';
import styles from './settings.module.css';
import { TextField } from './TextField';

interface CategoryFieldProps extends SettingsProps {
  /** The group's own category. It is there before the others have come, and also if the club no longer offers it. */
  stored?: { id: string; name: string };
}

export function CategoryField({ value, onChange, stored }: CategoryFieldProps) {
  const { data, failure, reload } = useLoad(null, async () => (await ask(getSubAssetByAsset)).data);
  const categories = data ?? [];
  const all = stored?.id && !categories.some(({ id }) => id === stored.id) ? [stored, ...categories] : categories;
  return (
    <div>
      <SelectField
        labelText={starred(label('app_str_group_category', 'Group Category'))}
        hint={label('app_str_select_category', '--Select Category--')}
        options={all.map(({ id, name }) => ({ value: id, text: choiceText(name) }))}
        value={value.categoryId}
        onChange={(categoryId) => onChange({ categoryId })}
        customValidator={categoryProblem}
      />
      {failure !== null && (
        <div className={styles.failure} role="alert">
          <p>{failureText(failure)}</p>
          <PillButton onClick={reload}>{label('app_str_retry', 'Retry')}</PillButton>
        </div>
      )}
    </div>
  );
}

export function DescriptionField({ value, onChange, isNeeded }: SettingsProps & { isNeeded?: boolean }) {
  const name = label('app_str_select_write_description', 'Write Description');
  return (
    <TextField
      labelText={isNeeded ? starred(name) : name}
      hint={label('app_str_enter_description', 'Enter description')}
      value={value.groupDescription}
      onChange={(groupDescription) => onChange({ groupDescription })}
      maxLength={Number.POSITIVE_INFINITY}
      minLines={3}
      autoCapitalize="sentences"
      customValidator={(text) =>
        isNeeded &&
        text.trim() === '' &&
        label('app_str_group_description_blank', 'Group Description should not be empty')
      }
    />
  );
}

export function IdCardSwitch({ value, onChange }: SettingsProps) {
  return (
    <SwitchRow
      text={label('app_str_id_card', 'ID card')}
      note={label(
        'app_str_id_card_enable_info',
        'Members of this group will get an unique Id card with group information.',
      )}
      isOn={value.isIdCard}
      onChange={(isIdCard) => onChange({ isIdCard })}
    />
  );
}
