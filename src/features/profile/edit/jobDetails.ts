import { ask } from '@/api/ask';
import { type MyJobsData, myJobs } from '@/api/jobs';
import { saveUpdateLookingforJob } from '@/api/profile';
import { chosenDegrees, type Education, getEducation } from '@/components/career';
import { label } from '@/core/LanguageLabels';
import { namesIn, textOf } from '@/core/record';

/** A place to work at. */
export interface PincodeData {
  locationId: string;
  address: string;
}

/** What a member who looks for work offers. */
export interface JobDetails {
  /** Empty until they have been saved once. */
  id: string;
  skills: string[];
  locations: PincodeData[];
  degrees: Education[];
  experience: string;
  workplaceType: string;
  employmentType: string;
}

function detailsOf(saved?: MyJobsData): JobDetails {
  return {
    id: textOf(saved?.id),
    skills: (saved?.jobskill ?? []).map(({ skill_name }) => textOf(skill_name)),
    locations: (saved?.job_location ?? []).map(({ location_id, city, district, state }) => ({
      locationId: textOf(location_id),
      address: [city, district, state].map(textOf).filter(Boolean).join(', '),
    })),
    degrees: getEducation(namesIn(saved?.qualification)),
    experience: textOf(saved?.experience),
    workplaceType: textOf(saved?.workplace_type),
    employmentType: textOf(saved?.employment_type),
  };
}

export const loadJobDetails = async () => detailsOf((await ask(myJobs)).data[0]);

/** What still has to be chosen, if anything. */
export function detailsProblem(details: JobDetails): string | null {
  const { skills, locations, degrees, workplaceType, employmentType } = details;
  if (skills.length === 0) return label('app_str_select_skill', 'Please select at least one skill');
  if (locations.length === 0) return label('app_str_location_required', 'Please select at least one location');
  if (chosenDegrees(degrees).length === 0) {
    return label('app_str_add_education', 'Please select at least one education qualification');
  }
  if (workplaceType === '') return label('app_str_workplace_required', 'Workplace Type is Required');
  return employmentType === '' ? label('app_str_employee_type_required', 'Employment Type is Required') : null;
}

/** The back end takes square brackets for the ends of a list. */
const joined = (texts: string[]) => texts.join(', ').replace(/[[\]]/g, '');

export async function saveJobDetails(details: JobDetails): Promise<void> {
  await ask(saveUpdateLookingforJob, {
    id: details.id,
    locations: details.locations.map(({ locationId }) => locationId),
    qualification: joined(chosenDegrees(details.degrees)),
    experience: details.experience,
    workplace_type: details.workplaceType,
    employment_type: details.employmentType,
    skills: joined(details.skills),
  });
}
