import { Apis } from '@/api/Apis';
import { succeeded } from '@/api/operation';
import { cityList, districtList, stateList } from '@/api/places';
import { failureText } from '@/api/transport';
import { MyApp } from '@/core/MyApp';
import { Observable } from '@/core/observable';
import { list, looseFields, record, textOf } from '@/core/record';
import type { Address, AddressEntry } from './address';

const LEVELS = ['country', 'state', 'district', 'city'] as const;
export type Level = (typeof LEVELS)[number];

export interface Choices {
  entries: AddressEntry[];
  isLoading: boolean;
}
const NOTHING: Choices = { entries: [], isLoading: false };

/** The country list belongs to no other choice. */
type Below = Exclude<Level, 'country'>;
export const levelsBelow = (level: Level) => LEVELS.slice(LEVELS.indexOf(level) + 1) as Below[];

const rows = list(record(looseFields('id', 'state', 'district', 'city', 'pincode')));
const requests = {
  state: ({ country }: Address) => Apis.getApiClient().send(stateList, { countryName: country }),
  district: ({ state }: Address) => Apis.getApiClient().send(districtList, { stateName: state }),
  city: ({ state, district }: Address) => Apis.getApiClient().send(cityList, { stateName: state, district }),
};

async function ask(level: Below, address: Address): Promise<AddressEntry[]> {
  const reply = await requests[level](address);
  if (!succeeded(reply)) return [];
  return rows(reply.data).map((row) => ({
    name: textOf(row[level]),
    id: textOf(row.id),
    pincode: textOf(row.pincode),
  }));
}

/**
 * What the rows of an address offer. A chooser page follows its list, so that entries which arrive late
 * still show. Each list remembers its latest request by identity: a reply to an older one finds another
 * value in place and is dropped.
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

  clear(): void {
    for (const level of LEVELS) this[level].set(NOTHING);
  }

  async load(level: Level, request: () => Promise<AddressEntry[]>): Promise<void> {
    const waiting: Choices = { entries: [], isLoading: true };
    this[level].set(waiting);
    try {
      const entries = await request();
      if (this[level].value === waiting) this.fill(level, entries);
    } catch (error) {
      if (this[level].value !== waiting) return;
      this[level].set(NOTHING);
      MyApp.showSnackBar(failureText(error));
    }
  }

  /** Asks for what lies in the place that the address names one level above. */
  loadFor(level: Below, address: Address): Promise<void> {
    return this.load(level, () => ask(level, address));
  }

  /** Asks for a list that was never filled: that of a saved address, or one whose request failed. */
  complete(level: Level, address: Address): void {
    const above = LEVELS[LEVELS.indexOf(level) - 1];
    if (above && address[above] !== '' && this[level].value === NOTHING) void this.loadFor(level as Below, address);
  }
}
