import { ask } from '@/api/ask';
import { cityList, districtList, stateList } from '@/api/places';
import { label } from '@/core/LanguageLabels';
import { Observable } from '@/core/observable';
import type { Address, AddressEntry } from './address';

const LEVELS = ['country', 'state', 'district', 'city'] as const;
export type Level = (typeof LEVELS)[number];
export const levelNames: Record<Level, () => string> = {
  country: () => label('app_str_edit_business_country', 'Country'),
  state: () => label('app_str_edit_business_state', 'State'),
  district: () => label('app_str_edit_business_district', 'District'),
  city: () => label('app_str_city', 'City'),
};

export interface Choices {
  entries: AddressEntry[];
  isLoading: boolean;
  /** Why the entries didn't come, and a function that tries again. */
  failed?: { failure: unknown; retry: () => void };
}
const NOTHING: Choices = { entries: [], isLoading: false };

/** The levels whose list depends on the choice above, as the states depend on the country. */
type Below = Exclude<Level, 'country'>;
export const levelsBelow = (level: Level) => LEVELS.slice(LEVELS.indexOf(level) + 1) as Below[];

const requests = {
  state: ({ country }: Address) => ask(stateList, { countryName: country }),
  district: ({ state }: Address) => ask(districtList, { stateName: state }),
  city: ({ state, district }: Address) => ask(cityList, { stateName: state, district }),
};

async function entriesOf(level: Below, address: Address): Promise<AddressEntry[]> {
  const { data } = await requests[level](address);
  return data.map((row) => ({ name: row[level], id: row.id, address: { pincode: row.pincode } }));
}

/**
 * The lists from which the parts of an address are chosen. The page for choosing follows its list, so entries that
 * arrive late still show. While a list loads, its value belongs to one request. A reply to an older request finds
 * another value, and is dropped.
 */
export class AddressLists {
  readonly country = new Observable(NOTHING);
  readonly state = new Observable(NOTHING);
  readonly district = new Observable(NOTHING);
  readonly city = new Observable(NOTHING);

  fill(level: Level, entries: AddressEntry[]): void {
    this[level].set({ entries: entries.filter(({ name }) => name !== ''), isLoading: false });
  }

  clearBelow(level: Level): void {
    for (const below of levelsBelow(level)) this[below].set(NOTHING);
  }

  async load(level: Level, request: () => Promise<AddressEntry[]>): Promise<void> {
    const waiting: Choices = { entries: [], isLoading: true };
    this[level].set(waiting);
    try {
      const entries = await request();
      if (this[level].value === waiting) this.fill(level, entries);
    } catch (failure) {
      const retry = () => void this.load(level, request);
      if (this[level].value === waiting) this[level].set({ ...NOTHING, failed: { failure, retry } });
    }
  }

  /** Loads a list that is missing: below a new choice, in a saved address, or after a failure. */
  complete(level: Level, address: Address): void {
    const above = LEVELS[LEVELS.indexOf(level) - 1];
    const { entries, isLoading } = this[level].value;
    const isMissing = entries.length === 0 && !isLoading;
    if (above && address[above] !== '' && isMissing) void this.load(level, () => entriesOf(level as Below, address));
  }
}
