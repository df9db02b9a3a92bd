import type { JobDetails } from '@/api/jobs';
import { chosenDegrees, employmentTypeList, getEducation, workplaceTypeList } from '@/components/career';
import type { Problem } from '@/components/fields';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { isYears } from '../experience';

/** A job as its form holds it. */
export interface JobDraft {
  /** Empty for a new job. */
  id: string;
  /** The group that it is posted in; empty for none. */
  site_id: string;
  title: string;
  company_name: string;
  workplace_type: string;
  address: string;
  location_id: string;
  employment_type: string;
  description: string;
  skills: readonly string[];
  degrees: readonly string[];
  experience: string;
  external_link: string;
  /** The address of a stored picture, or a new one as a file. Empty for none. */
  picture: string | File;
}

export const newJob = (site_id: string): JobDraft => ({
  id: '',
  site_id,
  title: '',
  company_name: '',
  workplace_type: '',
  address: '',
  location_id: '',
  employment_type: '',
  description: '',
  skills: [],
  degrees: [],
  experience: '0',
  external_link: '',
  picture: '',
});

/** Returns a stored type as the list spells it. A type of an older post, which isn't in the list, stays as it is. */
const typeIn = (types: readonly string[], stored: string): string =>
  types.find((type) => type.toLowerCase() === stored.toLowerCase()) ?? stored;

/** Returns the draft of a job. `siteId` counts if the record names no group. */
export const draftOf = (job: JobDetails, siteId: string): JobDraft => ({
  id: job.id,
  site_id: job.site_id || siteId,
  title: job.title,
  company_name: job.company_name,
  workplace_type: typeIn(workplaceTypeList, job.workplace_type),
  address: job.address || job.location.city,
  location_id: job.location_id,
  employment_type: typeIn(employmentTypeList, job.employment_type),
  description: job.description,
  skills: job.jobskill,
  // In the order of the list of degrees, which returns them so.
  degrees: chosenDegrees(getEducation(job.qualification)),
  experience: job.experience,
  external_link: job.external_link,
  picture: job.image_fullurl,
});

/** Removes square brackets, which the back end takes for the ends of a list. */
const withoutBrackets = (texts: readonly string[]) => texts.map((text) => text.replace(/[[\]]/g, ''));

/** Returns what a save sends, but for the picture. */
export const jobToSend = ({ skills, degrees, picture, ...texts }: JobDraft) => ({
  ...texts,
  application_id: globals.application_id,
  skills: withoutBrackets(skills),
  qualification: withoutBrackets(degrees),
});

export const yearsProblem = (years: string): Problem =>
  years !== '' && !isYears(years) && label('app_str_years_invalid', 'Please write a number of years, such as 1.5');

/** Returns what members read of the address or the description. */
export const toldOf = ({ address, description }: JobDraft, [first]: readonly string[]): string =>
  first === 'description' ? description : address;
