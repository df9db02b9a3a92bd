/** The back end knows only these texts. */
export const employmentTypeList = ['Full Time', 'Part Time', 'Contract Basis', 'Internship'] as const;
export const workplaceTypeList = ['On Site', 'Remote', 'Hybrid'] as const;

const DEGREES = [
  'Any',
  'Secondary School Certificate',
  'Higher Secondary Certificate',
  'Diploma of education',
  'Bachelor of Applied Science - BASC',
  'Bachelor of Architecture - BArch',
  'Bachelor of Arts - BA',
  'Bachelor of Business Administration - BBA',
  'Bachelor of Commerce - BCom',
  'Bachelor of Education - BEG',
  'Bachelor of Engineering - BE',
  'Bachelor of Fine Arts - BFA',
  'Master of Architecture MArch',
  'Master of Arts - MA',
  'Master of Business Administration - MBA',
  'Master of Computer Applications - MCA',
  'Master of Divinity - MDiv',
  'Master of Education - Med',
  'Master of Engineering - Ming',
  'Master of Fine Arts - MFA',
  'Master of Laws LLM',
  'Master of Library & Information Science MLIS',
  'Master of Philosophy - MPhil',
  'Master of Public Administration - MPA',
  'Master of Public Health - MPH',
  'Master of Science - MS',
  'Master of Social Work MSW',
  'Master of Technology - Mech',
  'Doctor of Education - ECD',
  'Doctor of Law',
  'Doctor of Medicine - MD',
  'Doctor of Pharmacy - PharmD',
  'Doctorate Philosophy - PHD',
  'Doctorate of Science',
];

export interface Education {
  name: string;
  selected: boolean;
}

/** Returns all degrees to choose from, with the `chosen` ones ticked. Those that the list lacks come at its end. */
export function getEducation(chosen: readonly string[] = []): Education[] {
  const names = [...DEGREES, ...chosen.filter((name) => !DEGREES.includes(name))];
  return names.map((name) => ({ name, selected: chosen.includes(name) }));
}

/** Returns the names of the ticked degrees, in the order of the list. */
export const chosenDegrees = (list: readonly Education[]): string[] =>
  list.filter(({ selected }) => selected).map(({ name }) => name);
