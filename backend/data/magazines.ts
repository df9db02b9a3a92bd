import { drawn } from '../pictures';
import { hoursAgo } from './age';

export interface Magazine {
  id: number;
  name: string;
  /** Null if the author has left the club. */
  author: number | null;
  created: string;
  /** `cover` and `file` are paths. */
  cover: string;
  file: string;
}

const month = 30 * 24;

/** The magazines, newest first, each with its number of pages. */
const ISSUES: [name: string, pages: number][] = [
  ['Club News', 2],
  ['Club News', 3],
  ['Spring/Summer', 4],
  ['The weavers of Patan', 6],
  ...Array.from({ length: 13 }, (_, index): [string, number] => [`Yearbook ${2025 - index}`, 12]),
];

/** The subjects of the covers. */
const SUBJECTS = ['Spring fair', 'Kite', 'Gardens', 'Looms', 'Cup', 'Evening', 'Bread', 'Lake', 'Yoga', 'Mangoes'];

export const magazines: Magazine[] = ISSUES.map(([name, pages], index) => {
  const file = `${name.toLowerCase().replace(/\W+/g, '-')}.pdf`;
  return {
    id: ISSUES.length - index,
    name,
    author: index === 3 ? null : 5,
    created: hoursAgo(12 + index * month),
    cover: drawn('cover', `${name}, ${SUBJECTS[index % SUBJECTS.length]}`),
    file: `/files/document/${pages}/${file}`,
  };
});
