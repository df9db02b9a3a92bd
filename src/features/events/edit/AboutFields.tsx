import { LabelledField, RadioGroup, SelectField } from '@/components/fields';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { categoryOptions, type DraftProps, type EventDraft, priceProblem, required } from './eventDraft';

/** The fields for what the event is, and what it costs. */
export function AboutFields({ value, start, onChange }: DraftProps) {
  const name = label('app_str_event_name', 'Event Name');
  const amount = label('app_str_enter_amount', 'Enter Amount');
  return (
    <>
      <LabelledField
        labelText={starred(name)}
        hint={name}
        value={value.title}
        onChange={(title) => onChange({ title })}
        maxLength={start.id === '' ? 30 : 200}
        autoCapitalize="sentences"
        customValidator={(text) => required(text, label('app_str_event_name_rewuired', 'Event name is required'))}
      />
      <LabelledField
        labelText={starred(label('app_str_description', 'Description'))}
        hint={label('app_str_enter_event_desc', 'Enter event description')}
        value={value.description}
        onChange={(description) => onChange({ description })}
        minLines={4}
        autoCapitalize="sentences"
        customValidator={(text) =>
          required(text, label('app_str_reuired_event_description', 'Please describe about event'))
        }
      />
      <SelectField
        labelText={starred(label('app_str_category_of_event', 'Event category'))}
        hint={label('app_str_select_event_category', 'Select event Category')}
        options={categoryOptions(start)}
        value={value.event_category}
        onChange={(event_category) => onChange({ event_category })}
        customValidator={(category) =>
          required(category, label('app_str_required_event_categories', 'Event Category is Required'))
        }
      />
      <RadioGroup
        isInRow
        labelText={label('app_str_event_type', 'Event Type')}
        options={[
          { value: 'free', text: label('app_str_free', 'Free') },
          { value: 'paid', text: label('app_str_paid', 'Paid') },
        ]}
        value={value.event_type}
        onChange={(type) =>
          onChange({ event_type: type as EventDraft['event_type'], ...(type === 'free' && { event_price: '' }) })
        }
      />
      {value.event_type === 'paid' && (
        <LabelledField
          labelText={starred(amount)}
          hint={amount}
          value={value.event_price}
          onChange={(event_price) => onChange({ event_price })}
          inputMode="decimal"
          customValidator={priceProblem}
        />
      )}
    </>
  );
}
