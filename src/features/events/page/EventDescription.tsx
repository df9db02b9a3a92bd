import type { ReactNode } from 'react';
import type { EventDetailsData } from '@/api/events';
import { GetGoogleMap } from '@/components/places/GetGoogleMap';
import { Section } from '@/components/Section';
import { choiceText } from '@/core/choiceText';
import { label } from '@/core/LanguageLabels';
import { readable } from '@/core/record';
import { openWebPage } from '@/features/business-profile/shared';
import { positionOf } from '@/platform/directions';
import { isOnline } from '../kind';
import styles from './EventDescription.module.css';

/** The texts about the event. Missing ones are left out. */
export function EventDescription({ event }: { event: EventDetailsData }) {
  const { event_category, external_link, description, terms_conditions } = event;
  const organizers = readable(event.event_organizers);
  // An online event may still have the address of a hall that was planned before.
  const hasVenue = !isOnline(event);
  return (
    <>
      <Section className={styles.section} title={label('app_str_event_details', 'Event Details')}>
        <Detail name={label('app_str_event_category', 'Event category')}>{choiceText(event_category)}</Detail>
        <Detail name={label('app_str_registration_or_event_link', 'Registration or Event Link')}>
          {external_link && (
            <button type="button" onClick={() => openWebPage(external_link)}>
              {external_link}
            </button>
          )}
        </Detail>
        <Detail name={label('app_str_description', 'Description')}>{description}</Detail>
        {hasVenue && <Venue event={event} />}
      </Section>
      {hasVenue && <VenueMap event={event} />}
      {organizers.length > 0 && (
        <Section className={styles.section} title={label('app_str_organizers', 'Organizers')}>
          <ul>
            {organizers.map(({ id, name, email, phone }) => (
              <li key={id}>
                <strong>{name}</strong>
                <p>{email}</p>
                <p>{phone}</p>
              </li>
            ))}
          </ul>
        </Section>
      )}
      {terms_conditions !== '' && (
        <Section className={styles.section} title={label('app_str_terms_and_condition', 'Terms & Conditions')}>
          <p>{terms_conditions}</p>
        </Section>
      )}
    </>
  );
}

function Detail({ name, children }: { name: string; children: ReactNode }) {
  if (!children) return null;
  return (
    <div className={styles.detail}>
      <h3>{name}</h3>
      {children}
    </div>
  );
}

function Venue({ event: { event_location, street_address, location } }: { event: EventDetailsData }) {
  if (event_location === '' && street_address === '') return null;
  const area = [location.city, location.district, location.state].filter(Boolean).join(', ');
  return (
    <Detail name={label('app_str_venue', 'Venue')}>
      <strong>{event_location}</strong>
      <p>{street_address}</p>
      <p>{[area, location.pincode].filter(Boolean).join(' - ')}</p>
    </Detail>
  );
}

function VenueMap({ event }: { event: EventDetailsData }) {
  const position = event.show_map ? positionOf(event) : null;
  if (!position) return null;
  return (
    <div className={styles.map}>
      <GetGoogleMap {...position} markers={[{ id: 'marker0', ...position }]} />
    </div>
  );
}
