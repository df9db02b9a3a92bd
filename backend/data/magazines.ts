import { drawn } from '../pictures';
import { hoursAgo } from './age';

export interface Magazine {
  id: number;
  name: string;
  /** Nobody if they have left the club. */
  author: number | null;
  created: string;
  /** Paths. */
  cover: string;
  file: string;
}

const month = 30 * 24;

/** The newest first, each with the number of its pages. */
const ISSUES: [name: string, pages: number][] = [
  ['Club News', 2],
  ['Club News', 3],
  ['Spring/Summer', 4],
  ['The weavers of Patan', 6],
  ...Array.from({ length: 13 }, (_, index): [string, number] => [`Yearbook ${2025 - index}`, 12]),
];

/** What their covers show. */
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
