import { ask } from '@/api/ask';
import { type MyJobsData, myJobs } from '@/api/jobs';
import { saveUpdateLookingforJob } from '@/api/profile';
import { chosenDegrees, getEducation } from '@/components/career';
import { label } from '@/core/LanguageLabels';
import { namesIn, textOf } from '@/core/record';

/** A place where the member would work. */
export interface PincodeData {
  locationId: string;
  address: string;
}

const places = new Map<string, PincodeData>();
/**
 * Returns the same object for a place each time. The address of a chosen place is written differently from that of a
 * stored one, so these would otherwise count as two places.
 */
export function placeOf(locationId: string, address: string): PincodeData {
  const place = places.get(locationId) ?? { locationId, address };
  places.set(locationId, place);
  return place;
}

/** What a member who looks for work offers and wants. */
export interface JobDetails {
  /** Empty until the details have been saved once. */
  id: string;
  skills: string[];
  locations: PincodeData[];
  degrees: string[];
  experience: string;
  workplaceType: string;
  employmentType: string;
}

export function detailsOf(saved?: MyJobsData): JobDetails {
  return {
    id: textOf(saved?.id),
    skills: (saved?.jobskill ?? []).map(({ skill_name }) => textOf(skill_name)),
    locations: (saved?.job_location ?? []).map(({ location_id, city, district, state }) =>
      placeOf(textOf(location_id), [city, district, state].map(textOf).filter(Boolean).join(', ')),
    ),
    degrees: namesIn(saved?.qualification),
    experience: textOf(saved?.experience),
    workplaceType: textOf(saved?.workplace_type),
    employmentType: textOf(saved?.employment_type),
  };
}

export const loadJobDetails = async () => detailsOf((await ask(myJobs)).data[0]);

/** Returns the message that asks for the first missing choice. Null if none is missing. */
export function detailsProblem(details: JobDetails): string | null {
  const { skills, locations, degrees, workplaceType, employmentType } = details;
  if (skills.length === 0) return label('app_str_select_skill', 'Please select at least one skill');
  if (locations.length === 0) return label('app_str_location_required', 'Please select at least one location');
  if (degrees.length === 0) {
    return label('app_str_add_education', 'Please select at least one education qualification');
  }
  if (workplaceType === '') return label('app_str_workplace_required', 'Workplace Type is Required');
  return employmentType === '' ? label('app_str_employee_type_required', 'Employment Type is Required') : null;
}

/** Removes square brackets, which the back end takes for the ends of a list. */
export const withoutBrackets = (texts: string[]) => texts.map((text) => text.replace(/[[\]]/g, ''));

export async function saveJobDetails(details: JobDetails): Promise<void> {
  await ask(saveUpdateLookingforJob, {
    id: details.id,
    locations: details.locations.map(({ locationId }) => locationId),
    qualification: chosenDegrees(getEducation(details.degrees)).join(', '),
    experience: details.experience,
    workplace_type: details.workplaceType,
    employment_type: details.employmentType,
    skills: details.skills.join(', '),
  });
}
