/*
 * Draws the sections that are filled from the loaded entity alone: the short text, the place on
 * the map and the description under the entity's name. The first two return nothing when their
 * content is missing. The third is drawn even with an empty description, because its heading also
 * carries the suggestion button.
 */
import { MapPin, Navigation } from 'lucide-react';
import type { BusinessDataList } from '@/api/businesses';
import { IconButton } from '@/components/IconButton';
import { GetGoogleMap } from '@/components/places/GetGoogleMap';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { textOf } from '@/core/record';
import { openDirections, positionOf } from '@/platform/directions';
import { Section } from '../Section';
import { EntityText } from './EntityText';
import { type Entity, heading } from './entity';
import { SuggestButton } from './SuggestButton';
import styles from './sections.module.css';

/** The sections for which the entity's own record is enough. */
export function FirstSections({ entity }: { entity: Entity }) {
  return (
    <>
      <GetShortDescriptions entity={entity} />
      <GetLocationView record={entity.record} />
      <GetDescriptionView entity={entity} />
    </>
  );
}

/** The short text about an entity, if it has one. */
function GetShortDescriptions({ entity: { shortDescription, name } }: { entity: Entity }) {
  // The field is a string even when nothing was found, so an empty one means that neither the
  // translation nor the record has a short text.
  if (shortDescription === '') return null;
  return (
    <Section>
      <EntityText html={shortDescription} name={name} />
    </Section>
  );
}

/** The entity's place on the map, if its position is known. */
function GetLocationView({ record }: { record: BusinessDataList }) {
  const position = positionOf(record);
  // The map and the directions button both need a position, so without one the whole section goes,
  // even if the record has an address.
  if (!position) return null;
  // The address is optional here: without it the pin is left out, while the map and the button
  // work from the position.
  const address = textOf(record.full_address);
  return (
    <Section title={heading('app_str_marketplace_add_ads_location', 'Location')}>
      <div className={styles.address}>
        {address && <MapPin size={20} />}
        <p>{address}</p>
        <IconButton
          name={label('app_str_business_detail_directions', 'Directions')}
          onClick={() => openOrTell(openDirections(position))}
        >
          <Navigation size={20} />
        </IconButton>
      </div>
      <div className={styles.map}>
        <GetGoogleMap {...position} markers={[{ id: 'marker1', ...position }]} />
      </div>
    </Section>
  );
}

function GetDescriptionView({ entity }: { entity: Entity }) {
  const { name, description } = entity;
  return (
    <Section title={name} action={<SuggestButton entity={entity} />}>
      {description && <EntityText html={description} name={name} />}
    </Section>
  );
}
