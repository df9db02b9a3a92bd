import { Search } from 'lucide-react';
import { useState } from 'react';
import { LabelledField, LinkField, RadioGroup, SwitchRow } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { PlaceField } from '@/components/pincode/PlaceField';
import { searchPlace } from '@/components/places';
import { label } from '@/core/LanguageLabels';
import { starred } from '@/core/starred';
import { useStack } from '@/navigation/hooks';
import styles from './edit.module.css';
import { type DraftProps, type EventDraft, eventLinkProblem, required } from './eventDraft';
import { isElsewhere } from './pin';

/** The fields for where the event takes place, and for its link. */
export function PlaceFields(form: DraftProps) {
  const { value, onChange } = form;
  const link = label('app_str_registration_or_event_link', 'Registration or Event Link');
  return (
    <>
      <RadioGroup
        isInRow
        labelText={label('app_str_event_nature', 'Event Nature')}
        options={[
          { value: 'online', text: label('app_str_online', 'Online') },
          { value: 'offline', text: label('app_str_offline', 'Offline') },
        ]}
        value={value.event_nature}
        onChange={(nature) => onChange({ event_nature: nature as EventDraft['event_nature'] })}
      />
      {value.event_nature === 'offline' && <VenueFields {...form} />}
      <LinkField
        labelText={value.event_nature === 'online' ? starred(link) : link}
        hint={label('app_str_https', 'Eg. https://example.com')}
        value={value.external_link}
        onChange={(external_link) => onChange({ external_link })}
        customValidator={(external_link) => eventLinkProblem({ ...value, external_link })}
      />
    </>
  );
}

function VenueFields(form: DraftProps) {
  const { value, onChange } = form;
  return (
    <div className={styles.venue}>
      <LabelledField
        labelText={starred(label('app_str_venue', 'Venue'))}
        hint={label('app_str_hotel_name_and_place_name_etc', 'Eg. Hotel name and place name etc')}
        value={value.event_location}
        onChange={(event_location) => onChange({ event_location })}
        minLines={4}
        autoCapitalize="sentences"
        customValidator={(text) => required(text, label('app_str_enter_venue', 'Please enter address'))}
      />
      <StreetField {...form} />
      <PlaceField
        labelText={starred(label('app_str_pincode', 'Pincode'))}
        hint={label('app_str_enter_pincode_here', 'Enter Pincode here')}
        value={value.locationName}
        onSelect={(_, location_id, locationName) => onChange({ locationName, location_id })}
      />
      <SwitchRow
        text={label('app_str_show_map_to_users', 'Show map to users?')}
        note={label('app_str_event_map_needs_search', 'The map needs a place from the search.')}
        isOn={value.show_map}
        onChange={(show_map) => onChange({ show_map })}
      />
    </div>
  );
}

/** The field for the street. While it is empty, the first tap opens the search; from then on one can also type. */
function StreetField({ value, onChange }: DraftProps) {
  const stack = useStack();
  const [mayType, setMayType] = useState(value.street_address !== '');
  const search = () => {
    setMayType(true);
    searchPlace(stack, ({ main_text, secondary_text, lat, lng }) => {
      const street = [main_text, secondary_text].filter(Boolean).join(', ');
      onChange({
        street_address: street,
        latitude: lat,
        longitude: lng,
        pin: { street: main_text || street, isFound: true, location_id: '' },
        // In another city, the pincode has to be chosen anew.
        ...(isElsewhere(street, value.locationName) && { location_id: '', locationName: '' }),
      });
    });
  };
  return (
    <LabelledField
      labelText={starred(label('app_str_street_address', 'Street Address *'))}
      hint={label('app_str_enter_street_name_and_locality_here', 'Enter Street name and locality here')}
      value={value.street_address}
      onChange={(street_address) => onChange({ street_address })}
      onClick={() => !mayType && search()}
      autoCapitalize="words"
      end={
        <IconButton name={label('app_str_home_tab_search', 'Search')} className={styles.search} onClick={search}>
          <Search size={20} />
        </IconButton>
      }
      customValidator={(text) => required(text, label('app_str_enter_address', 'Please enter address'))}
    />
  );
}
