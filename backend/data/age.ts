const UNITS: [name: string, minutes: number][] = [
  ['year', 525_600],
  ['month', 43_800],
  ['week', 10_080],
  ['day', 1440],
  ['hour', 60],
  ['minute', 1],
];

/** Returns how long ago something was written, as "3 days". Empty if the time can't be read. */
export function ageOf(created: string): string {
  const minutes = (Date.now() - Date.parse(created)) / 60_000;
  if (Number.isNaN(minutes)) return '';
  const unit = UNITS.find(([, length]) => minutes >= length);
  if (!unit) return 'a moment';
  const count = Math.floor(minutes / unit[1]);
  return `${count} ${unit[0]}${count === 1 ? '' : 's'}`;
}

export const hoursAgo = (hours: number): string => new Date(Date.now() - hours * 3_600_000).toISOString();
