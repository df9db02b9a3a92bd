/*
 * Keeps what members who look for work tell about themselves, shows it to them and saves their
 * changes. Each member has at most one entry, found by the member's id. Saving changes that entry
 * or adds the first one, after checking that the form fits the stored state and that its places
 * exist. Listing relies on this check, because it looks the places up without a fallback.
 */
import { type Handlers, ok, refuse, said } from '../call';
import { allPlaces } from '../data/places';
import { text } from '../values';

/** What a member who looks for work tells about themselves. */
interface JobSeeker {
  id: number;
  /**
   * The id of the member whom the entry belongs to, not of the entry.
   */
  member: number;
  qualification: string;
  experience: string;
  workplace_type: string;
  employment_type: string;
  skills: string[];
  /** The ids of places in the location list. */
  locations: number[];
}

const ROHAN: JobSeeker = {
  id: 71,
  member: 2,
  qualification: 'Bachelor of Commerce - BCom, Diploma in Weaving',
  experience: '4',
  workplace_type: 'On Site',
  employment_type: 'Part Time',
  skills: ['Weaving', 'Plant dyes', 'Selling'],
  locations: [1, 7],
};

/**
 * Saving changes entries in place, so a copy keeps the constant as it is for the next store.
 */
export const jobSeekersSeed = () => [structuredClone(ROHAN)];

export const handlers: Handlers = {
  // A member without an entry gets an empty list.
  myJobs({ store, member }) {
    const own = store.of(jobSeekersSeed).filter((one) => one.member === member!.id);
    return ok(
      own.map(({ id, member: user_id, skills, locations, ...told }) => ({
        id,
        user_id,
        application_id: 2,
        type: 'Looking for Job',
        status: 'active',
        ...told,
        created_at: '2024-02-11T10:20:00.000000Z',
        image_fullurl: null,
        jobskill: skills.map((skill_name) => ({ job_vacancy_id: id, skill_name })),
        job_location: locations.map((location_id, index) => {
          const { city, state, district, country } = allPlaces.find((place) => place.id === location_id)!;
          // The id is made from the entry and the position: the two places of entry 71 get 7100
          // and 7101. Ids stay distinct between entries up to 100 places each.
          return { id: id * 100 + index, job_vacancy_id: id, location_id, city, state, district, country };
        }),
      })),
    );
  },

  saveUpdateLookingforJob({ store, member, values }) {
    const seekers = store.of(jobSeekersSeed);
    const stored = seekers.find((one) => one.member === member!.id);
    // Both ids are compared as text, since the form's may be a string and the stored one is a
    // number. A form opened for a different state is refused before it can overwrite anything.
    if (text(values.id) !== text(stored?.id))
      return refuse('These job details are out of date. Please open them again.');
    const locations = (values.locations as unknown[]).map(Number);
    // A value that isn't a number has become NaN, equals no place's id and is refused here.
    if (locations.some((id) => !allPlaces.some((place) => place.id === id))) return refuse('This place is unknown.');
    // Skills arrive as one text and are split at a comma with a blank: 'Weaving, Plant dyes' gives
    // two.
    const told = {
      qualification: text(values.qualification),
      experience: text(values.experience),
      workplace_type: text(values.workplace_type),
      employment_type: text(values.employment_type),
      skills: text(values.skills).split(', '),
      locations,
    };
    // The id and member aren't among the new details, so an existing entry keeps them. A new one
    // counts on from the list's length: with one entry stored, it gets 71 + 1 = 72. This stays
    // unique because entries aren't removed here.
    if (stored) Object.assign(stored, told);
    else seekers.push({ ...told, id: ROHAN.id + seekers.length, member: member!.id });
    return said('Your job details have been saved.');
  },
};
