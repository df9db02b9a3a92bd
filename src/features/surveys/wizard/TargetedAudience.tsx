import { Info, Plus } from 'lucide-react';
import { useId, useState } from 'react';
import { ask } from '@/api/ask';
import { getMainCategory } from '@/api/directory';
import { stateList } from '@/api/places';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { Checked, type Option, type Problem, RadioGroup, SelectField, TextBorderFields } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { Screen } from '@/components/Screen';
import { StepForm } from '@/components/StepPage';
import { TextButton } from '@/components/TextButton';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { CitySearch } from '@/features/marketplace';
import {
  agesProblem,
  EVERYBODY,
  NOTHING_TYPED,
  pincodeProblem,
  type TargetAudience,
  type Typed,
  withAges,
  withPincode,
} from './audience';
import { Chips, ListedNamesField, NamesField } from './NamesField';
import styles from './wizard.module.css';

interface TypedProps {
  value: TargetAudience;
  onChange: (changed: Partial<TargetAudience>) => void;
  typed: Typed;
  onType: (changed: Partial<Typed>) => void;
}

/** The step that asks who may take part in the survey. */
export function TargetedAudience({ onNext, ...props }: TypedProps & { onNext: () => void }) {
  const { value, onChange, typed, onType } = props;
  const id = useId();
  const [isForAll, setIsForAll] = useState(false);

  function goOn(): void {
    onChange(isForAll ? EVERYBODY : { pincode: withPincode(value, typed), age_group: withAges(value, typed) });
    onType(NOTHING_TYPED);
    onNext();
  }

  const title = label('app_str_target_audience', 'Target Audience');
  return (
    <Screen
      title={title}
      actions={<AppBarActionButton type="submit" form={id} text={label('app_str_btn_next', 'Next')} />}
    >
      <StepForm id={id} onNext={goOn}>
        <div className={styles.who}>
          <RadioGroup
            labelText={title}
            options={[
              { value: 'all', text: label('app_str_send_to_all', 'Send To All') },
              { value: 'some', text: label('app_str_target_specific_audience', 'Target Specific Audience') },
            ]}
            value={isForAll ? 'all' : 'some'}
            onChange={(who) => setIsForAll(who === 'all')}
          />
        </div>
        {!isForAll && <SpecificAudience {...props} />}
      </StepForm>
    </Screen>
  );
}

const loadStates = async () => (await ask(stateList, { countryName: '' })).data.map(({ state }) => state);
const loadCategories = async () => (await ask(getMainCategory, { isSubCategory: false })).data.map(({ name }) => name);

function SpecificAudience(props: TypedProps) {
  const { value, onChange } = props;
  return (
    <>
      <p className={styles.info}>
        <Info size={18} aria-hidden="true" />
        {label(
          'app_str_target_audience_info',
          'You can target specific audience so only targeted people can take part of survey',
        )}
      </p>
      <PincodesField {...props} />
      <NamesField
        title={label('app_str_city_village', 'City(s)/Village(s)')}
        hint={label('app_str_marketplace_merge_select_city', 'Please enter city from the provided list')}
        texts={value.city}
        onChange={(city) => onChange({ city })}
        page={(onCitySelected) => <CitySearch onCitySelected={onCitySelected} />}
      />
      <ListedNamesField
        title={label('app_str_target_states', 'State(s)')}
        hint={label('app_str_marketplace_merge_select_state', 'Please enter state from the provided list')}
        listTitle={label('app_str_select_state', 'Select State')}
        texts={value.state}
        onChange={(state) => onChange({ state })}
        load={loadStates}
      />
      <OptionalChoice
        title={label('app_str_gender', 'Gender')}
        options={[
          { value: 'Male', text: label('app_str_male', 'Male') },
          { value: 'Female', text: label('app_str_female', 'Female') },
          { value: 'Other', text: label('app_str_other', 'Other') },
        ]}
        value={value.gender}
        onChange={(gender) => onChange({ gender })}
      />
      <ListedNamesField
        title={label('app_str_categories', 'Categories')}
        hint={label('app_str_marketplace_select_category', 'Select Category')}
        texts={value.business_category}
        onChange={(business_category) => onChange({ business_category })}
        load={loadCategories}
      />
      <OptionalChoice
        title={label('app_str_business_very_level', 'Business Verification Level')}
        options={[
          { value: 'Basic Businesses', text: label('app_str_basic_businesses', 'Basic Businesses') },
          { value: 'Premium Businesses', text: label('app_str_premium_businesses', 'Premium Businesses') },
          { value: 'Lifetime Businesses', text: label('app_str_lifetime_businesses', 'Lifetime Businesses') },
        ]}
        value={value.user_type}
        onChange={(user_type) => onChange({ user_type })}
      />
      <AgesField {...props} />
    </>
  );
}

interface OptionalChoiceProps {
  title: string;
  options: Option[];
  value: string;
  onChange: (value: string) => void;
}

/** A choice that can be taken back. */
const OptionalChoice = ({ title, options, ...field }: OptionalChoiceProps) => (
  <SelectField {...field} labelText={title} options={[{ value: '', text: `--${title}--` }, ...options]} />
);

/** Whether what was typed can be added. If not, the member is told why. */
function isRight(problem: Problem): boolean {
  MyApp.hideMessage();
  if (problem) MyApp.showToast(problem);
  return !problem;
}

function PincodesField({ value, onChange, typed, onType }: TypedProps) {
  const id = useId();
  function add(): void {
    if (!isRight(pincodeProblem(typed))) return;
    onChange({ pincode: withPincode(value, typed) });
    onType({ pincode: '' });
  }
  return (
    <div className={styles.names}>
      <div>
        <label className={styles.label} htmlFor={id}>
          {label('app_str_pincodes', 'Pincode(s)')}
        </label>
        <div className={styles.adding}>
          <TextBorderFields
            id={id}
            hint={label('app_str_enter_pincode_here', 'Enter pincode here')}
            value={typed.pincode}
            onChange={(pincode) => onType({ pincode })}
            restrictSpecialChars
            maxLength={8}
            enterKeyHint="done"
            onSubmitted={add}
            customValidator={(text) => text !== '' && pincodeProblem(typed)}
          />
          <IconButton name={label('app_str_add_pincode', 'Add the pincode')} className={styles.add} onClick={add}>
            <Plus size={24} />
          </IconButton>
        </div>
      </div>
      <Chips texts={value.pincode} onChange={(pincode) => onChange({ pincode })} />
    </div>
  );
}

function AgesField({ value, onChange, typed, onType }: TypedProps) {
  const id = useId();
  const field = { restrictSpecialChars: true, maxLength: 3 };
  function add(): void {
    if (!isRight(agesProblem(typed))) return;
    onChange({ age_group: withAges(value, typed) });
    onType({ youngest: '', oldest: '' });
  }
  return (
    // biome-ignore lint/a11y/useSemanticElements: a legend can't stand among the other lines
    <div role="group" aria-labelledby={id} className={styles.names}>
      <div>
        <span id={id} className={styles.label}>
          {label('app_str_age_group', 'Age Groups')}
        </span>
        <p className={styles.info}>{label('app_str_age_group_example', 'Ex. 10-80, 20-25')}</p>
      </div>
      <Checked problem={typed.youngest + typed.oldest !== '' && agesProblem(typed)}>
        <div className={styles.adding}>
          <TextBorderFields
            {...field}
            hint={label('app_str_age_from', 'From')}
            value={typed.youngest}
            onChange={(youngest) => onType({ youngest })}
          />
          <span aria-hidden="true">-</span>
          <TextBorderFields
            {...field}
            hint={label('app_str_age_to', 'To')}
            value={typed.oldest}
            onChange={(oldest) => onType({ oldest })}
            enterKeyHint="done"
            onSubmitted={add}
          />
          <TextButton className={styles.addText} onClick={add}>
            {label('app_str_add', 'ADD')}
          </TextButton>
        </div>
      </Checked>
      <Chips texts={value.age_group} onChange={(age_group) => onChange({ age_group })} />
    </div>
  );
}
