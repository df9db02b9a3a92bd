/*
 * Draws the fields that say where a business is, and fills them in three ways. The search sets the
 * address and the position together, the location button sets only the position, and the lines can
 * be typed in. The values live in `draft`, and the search and the button report just the fields
 * they set through `change`. If the device gives no position, the member reads why, and the draft
 * stays as it was.
 */
import { LocateFixed, Search } from 'lucide-react';
import { InfoButton } from '@/components/dialogs/InfoButton';
import { EditBusinessStringTextField } from '@/components/fields';
import { IconButton } from '@/components/IconButton';
import { Note } from '@/components/Note';
import { searchPlace } from '@/components/places';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { fetchOrTell } from '@/core/MyApp';
import { useStack } from '@/navigation/hooks';
import { type DraftProps, Fixed, Line } from './fields';
import styles from './PlaceFields.module.css';
import { latitudeProblem, longitudeProblem } from './problems';

/** Returns the position of the phone. If it can't be read, throws a failure that says why. */
async function findPosition() {
  // One object serves the whole function, as its `permission` is read after the attempt to explain
  // a failure.
  const location = new LocData();
  // An error becomes null, so that a rejected request and an empty answer end in the same message
  // below.
  const position = await location.getLocationData().catch(() => null);
  // The draft holds text, so 12.5 becomes “12.5”. The check above is on the object, so a latitude
  // of 0 counts as found.
  if (position) return { latitude: String(position.latitude), longitude: String(position.longitude) };
  throw new Failure(
    location.permission.startsWith('denied')
      ? label('app_str_allow_location', 'Please allow the location permission.')
      : label('app_str_position_not_found', 'Your position could not be found. Please try again.'),
  );
}

/**
 * This is a function so that the label is read when needed, and so that it can be given to
 * `replace` directly. `replace` calls it with the matched text, so it must go on taking no
 * parameters.
 */
export const mapAddress = () => label('app_str_edit_business_map_address', 'Address on the map');

/** The fields for where the business is on the map, and for its address there. */
export function PlaceFields(form: DraftProps) {
  const { draft, change } = form;
  const stack = useStack();
  // One call sets all three fields, so the address and the position can't come from different
  // places. “Town Hall” and “Pune” become “Town Hall, Pune”; without a second part there is no
  // comma.
  const search = () =>
    searchPlace(stack, ({ main_text, secondary_text, lat, lng }) =>
      change({ address: [main_text, secondary_text].filter(Boolean).join(', '), latitude: lat, longitude: lng }),
    );
  async function locate(): Promise<void> {
    const position = await fetchOrTell(findPosition);
    // Only latitude and longitude change; the address on the map stays, even if it names another
    // place.
    if (position) change(position);
  }
  // The address can't be typed: its field is inert, so it takes neither focus nor clicks. The
  // button beside it opens the search, and its label carries the address, which a screen reader
  // can't get from an inert field. The district is fixed, too, and comes from the chosen place.
  return (
    <>
      <EditBusinessStringTextField
        labelText={mapAddress()}
        value=""
        visibilityOfTextfield={false}
        actionWidget={
          <InfoButton
            text={label('app_str_info_map_address', 'Search for your address: it also sets the position below.')}
          />
        }
      />
      <div className={styles.search}>
        <div inert>
          <EditBusinessStringTextField
            labelText={mapAddress()}
            visibilityOfLabel={false}
            padding={0}
            value={draft.address}
            maxLines={3}
            end={<Search size={20} />}
          />
        </div>
        <button type="button" aria-label={`${mapAddress()}: ${draft.address}`} onClick={search} />
      </div>
      <Line
        {...form}
        name="latitude"
        labelText={label('app_str_edit_business_latitude', 'Latitude')}
        customValidator={latitudeProblem}
        actionWidget={
          <IconButton name={label('app_str_my_location', 'My location')} className={styles.locate} onClick={locate}>
            <LocateFixed size={20} />
          </IconButton>
        }
      />
      <Line
        {...form}
        name="longitude"
        labelText={label('app_str_edit_business_longitude', 'Longitude')}
        customValidator={longitudeProblem}
      />
      <div className={styles.note}>
        <Note>
          {label(
            'app_str_members_see_map_address',
            'On the page of your business, members see “{field}”, not the lines below.',
          ).replace('{field}', mapAddress)}
        </Note>
      </div>
      <Line
        {...form}
        name="street_address"
        labelText={label('app_str_edit_business_street_address', 'Street address')}
      />
      <Line {...form} name="locality" labelText={label('app_str_edit_business_locality', 'Locality')} />
      <Line {...form} name="taluka" labelText={label('app_str_edit_business_taluka', 'Taluka')} />
      <Fixed text={draft.place.district} labelText={label('app_str_edit_business_district', 'District')} />
    </>
  );
}
