/*
 * Builds a list of sample jobs, some with applications, and offers ways to find, add and remove
 * jobs in it. A job starts as a sketch, written out in `makeKnown` or read from a line of
 * `FURTHER`, and `makeJob` fills in what the sketch leaves out. `jobsSeed` does this anew at each
 * call, and the functions it returns share the one array of that call. Ages are derived from ids,
 * so in the sample data a lower id means a newer job.
 */
import { drawn } from '../pictures';
import { hoursAgo } from './age';
import { allPlaces, type Place } from './places';

export const decisions = ['shortListed', 'selected', 'rejected'] as const;
export type Decision = (typeof decisions)[number];

export interface JobApplication {
  member: number;
  email: string;
  phone: string;
  experience: string;
  /** The path of the resume. */
  document: string;
  created: string;
  /** The poster's decisions. Some older applications have two. */
  decisions: Decision[];
}

export interface Job {
  id: number;
  /** Null if the poster has left the club. */
  poster: number | null;
  /** The id of the group in which the job was posted. */
  group: number | null;
  title: string;
  company: string;
  description: string;
  /**
   * Empty if there is none. It may lack a scheme, as that of job 2 does.
   */
  link: string;
  address: string;
  place: Place;
  degrees: string;
  experience: string;
  workplace: string;
  employment: string;
  skills: string[];
  /** The path of its picture. */
  picture: string | null;
  created: string;
  applications: JobApplication[];
}

/**
 * The four required fields are those that `makeJob` has no default for. It also needs the id for
 * the age and the title for the picture.
 */
type Sketch = Pick<Job, 'id' | 'poster' | 'title' | 'company'> & Partial<Job>;

/**
 * The exclamation mark only quiets the type checker: a city that isn't in `allPlaces` gives
 * undefined.
 */
const placeOf = (name: string) => allPlaces.find(({ city }) => city === name)!;

/**
 * The sketch is spread last, so its values win over the defaults, even null and empty ones: job 3
 * keeps its null picture. By default, job 1 is 3 + 26 = 29 hours old, and job 26 is 679.
 */
const makeJob = (sketch: Sketch): Job => ({
  group: null,
  description: 'We are a small team, and show you everything.',
  link: '',
  address: 'Ahmedabad, Gujarat, India',
  place: placeOf('Ahmedabad'),
  degrees: 'Any',
  experience: '0',
  workplace: 'On Site',
  employment: 'Full Time',
  skills: ['Patience'],
  picture: drawn('view', sketch.title),
  created: hoursAgo(3 + sketch.id * 26),
  applications: [],
  ...sketch,
});

/**
 * Only the member's id is needed. For member 8, the resume becomes `/files/document/resume-8.pdf`,
 * unless `told` brings another.
 */
export const makeApplication = (told: Pick<JobApplication, 'member'> & Partial<JobApplication>): JobApplication => ({
  email: `member.${told.member}@example.com`,
  phone: '9876500000',
  experience: '3',
  document: `/files/document/resume-${told.member}.pdf`,
  created: hoursAgo(50),
  decisions: [],
  ...told,
});

/** Applicants. Member 150 has neither a picture nor a company, and member 8 no place. */
const WEAVERS = [150, 8, 2, ...Array.from({ length: 22 }, (_, index) => 102 + index * 2)];
/**
 * The applicants for job 1 go through these five in turn, so two in five have a decision. Index 6
 * would get an empty list (6 % 5 = 1), but is set to "selected" there.
 */
const STATES: Decision[][] = [[], [], ['shortListed'], ['rejected'], []];

/**
 * Returns a list with one application, ready to be a job's `applications`. Without arguments,
 * nothing has been decided yet.
 */
const rohan = (...made: Decision[]) => [makeApplication({ member: 2, email: 'rohan@example.com', decisions: made })];

/**
 * As a function, it makes new application objects for each seed, so that two seeds don't share
 * them.
 */
const makeKnown = (): Sketch[] => [
  {
    id: 1,
    poster: 1,
    title: 'Weaver for silk sarees',
    company: 'Patel Handlooms',
    skills: ['Weaving', 'Silk'],
    experience: '1',
    applications: WEAVERS.map((member, index) =>
      makeApplication({
        member,
        created: hoursAgo(4 + index * 9),
        decisions: index === 6 ? ['selected'] : STATES[index % STATES.length]!,
      }),
    ),
  },
  {
    id: 2,
    poster: 5,
    title: 'Baker, early shift',
    company: 'Nair & Daughters Bakery',
    description: 'You begin at three and are free at eleven.\nBread, buns and, on Fridays, plum cake.',
    link: 'www.nair-bakery.example/jobs',
    degrees: 'Higher Secondary Certificate, Diploma of education',
    experience: '2',
    employment: 'Part Time',
    skills: ['Baking', 'Sour dough', 'Getting up'],
  },
  {
    id: 3,
    poster: 4,
    title: 'Shop assistant',
    company: 'Shaikh Fresh Produce',
    degrees: '',
    skills: ['Selling'],
    picture: null,
  },
  { id: 4, poster: 6, title: 'Tractor mechanic', company: 'Rathod Farm Tools', applications: rohan() },
  { id: 5, poster: 6, title: 'Storekeeper', company: 'Rathod Farm Tools', applications: rohan('shortListed') },
  { id: 6, poster: 6, title: 'Driver for farm tools', company: 'Rathod Farm Tools', applications: rohan('selected') },
  {
    id: 7,
    poster: 6,
    title: 'Seller for the market stall',
    company: 'Rathod Farm Tools',
    applications: rohan('shortListed', 'rejected'),
  },
  { id: 8, poster: null, title: 'Night watchman', company: 'Lake View Houses', skills: [] },
  {
    id: 9,
    poster: 1,
    group: 5,
    title: 'Block printer',
    company: 'Patel Handlooms',
    address: '12 Mill Road, Ahmedabad',
    workplace: 'Field Work',
    degrees: 'Diploma in Weaving',
    skills: ['Printing', 'Natural dyes'],
  },
];

const FURTHER = `
Accountant for two days a week | Doshi & Associates
Nurse for the night clinic | Family Health Centre
Cook for a school kitchen | River School
Electrician with a driving licence | Jani Electricals
Photographer for weddings | Zaveri Photo Studio
Teacher for class 5 | River School
Gardener | Green Leaf Nursery
Receptionist | Lake Guest House
Goldsmith | Modi Jewellers
Librarian for the reading room | Community Hall
Web developer | Parikh Infotech
Tailor for school uniforms | Amin Stitching Studio
Bus driver | Oza Travels
Pharmacist | Kothari Medical Store
Yoga teacher for seniors | Bhatt Yoga Studio
Milk collector | Gandhi Dairy
Carpenter | Chokshi Woodcraft
`;

const further = FURTHER.trim()
  .split('\n')
  .map((line, index): Sketch => {
    const [title = '', company = ''] = line.split(' | ');
    // Every third line takes the place at its own index, up to 15, and the others take the first
    // place. With fewer than 16 places, the next line would throw.
    const place = allPlaces[index % 3 === 0 ? index : 0]!;
    const address = `${place.district}, ${place.state}, ${place.country}`;
    // Ids go on after the 9 of `makeKnown`. The line at index 3 becomes job 13, with poster 113
    // and experience "3".
    return { id: 10 + index, poster: 101 + index * 4, title, company, place, address, experience: String(index % 4) };
  });

export function jobsSeed() {
  const jobs = [...makeKnown(), ...further].map(makeJob);
  return {
    /** Newest first. */
    jobs,
    // Takes an id as a number or as text, such as "7". What isn't a number becomes NaN, which
    // equals no id, so the result is null.
    find: (id: unknown) => jobs.find((job) => job.id === Number(id)) ?? null,
    // Expects an object from this very list, such as `find` returns, because `indexOf` compares by
    // identity.
    remove: (job: Job) => void jobs.splice(jobs.indexOf(job), 1),
    add(told: Omit<Sketch, 'id'>): Job {
      const id = Math.max(...jobs.map((job) => job.id)) + 1;
      // `told` may replace the time, but not the id, which comes last. `unshift` then keeps the
      // newest job in front.
      const job = makeJob({ created: new Date().toISOString(), ...told, id });
      jobs.unshift(job);
      return job;
    },
  };
}
