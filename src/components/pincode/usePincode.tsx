import { useEffect, useRef, useState } from 'react';
import type { LocationData } from '@/api/places';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { pauses } from '@/core/pauses';
import { textOf } from '@/core/record';
import { useOnTop, useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import type { Problem } from '../fields';
import { type Address, type AddressEntry, addressOf, COMPLETE, countryChoices, noAddress, placesOf } from './address';
import { AddressLists, type Level, levelsBelow } from './addressLists';
import { SearchAddressMaster } from './SearchAddressMaster';

export interface PincodeProps {
  value: Address;
  onChange: (address: Address) => void;
  /** What is wrong with the address, for the check of the form around it: each stands at its own field. */
  problems?: { pincode: Problem; city?: Problem };
}

/** Where the picker stands: on a sign-up form, on a form with a saved address, or in a group's contact details. */
type Form = 'signUp' | 'edit' | 'contact';

/** The rows are hidden, wait for the look-up, show what it found, or are open for choosing by hand. */
type Phase = 'idle' | 'loading' | 'found' | 'open';

const cityOf = (place: LocationData): AddressEntry => ({
  name: textOf(place.city),
  id: textOf(place.location_id),
  place,
});

/** What has to be chosen before there is anything to choose from. */
function missingAbove(level: Level, { country, state, district }: Address): string | undefined {
  if (level === 'country') return undefined;
  if (country === '') return label('app_str_country_first', 'Please choose a country first');
  if (level !== 'state' && state === '') return label('app_str_state_first', 'Please choose a state first');
  const lacksDistrict = level === 'city' && district === '';
  return lacksDistrict ? label('app_str_district_first', 'Please choose a district first') : undefined;
}

/** The address block of every form: looks a pincode up, and offers country, state, district and city by hand. */
export function usePincode(form: Form, { value, onChange, problems }: PincodeProps) {
  const isContact = form === 'contact';
  const openPage = useOpenPage();
  const onTop = useOnTop();
  const [lists] = useState(() => new AddressLists());
  const [changed, setPhase] = useState<Phase | null>(null);
  const phase = changed ?? (value.pincode === '' ? 'idle' : 'open');
  /**
   * While another pincode is being typed, the address of the earlier one stays on view, but its owner no
   * longer has it: it can't be sent with a pincode that it doesn't belong to.
   */
  const [earlier, setEarlier] = useState<Address | null>(null);
  const latest = useRef({ value, onChange, onTop });
  latest.current = { value, onChange, onTop };
  const question = useRef(0);
  const frame = useRef<HTMLDivElement>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function write(address: Address): void {
    latest.current.value = address;
    latest.current.onChange(address);
  }

  /** The look-up may take long: who goes on with the next field keeps it, and finds the first place chosen. */
  function isTypingElsewhere(): boolean {
    const inUse = document.activeElement;
    return inUse?.matches('input, textarea') === true && !frame.current?.contains(inUse);
  }

  function setPincode(pincode: string): void {
    clearTimeout(timer.current);
    question.current += 1;
    const before = earlier ?? value;
    const isAnother = pincode.length >= (isContact ? COMPLETE : 2);
    setEarlier(isAnother ? before : null);
    setPhase(phase === 'loading' ? 'idle' : phase);
    write({ ...(isAnother ? noAddress : before), pincode });
    if (isAnother) timer.current = setTimeout(() => void setPincodeVal(pincode), pauses.typing);
  }

  async function setPincodeVal(pincode: string): Promise<void> {
    setEarlier(null);
    lists.clearBelow('country');
    if (pincode.length < COMPLETE) return setPhase('idle');
    setPhase('loading');
    // What the last look-up was told is over.
    MyApp.hideMessage();
    // Hides the keyboard, and has the focus again when the page that opens next has closed.
    if (!isContact && !isTypingElsewhere()) frame.current?.focus({ preventScroll: true });
    const asked = ++question.current;
    try {
      const places = await placesOf(pincode);
      if (asked !== question.current) return;
      if (places[0]) return show(pincode, places);
      void lightHaptic();
      MyApp.showSnackBar(label('app_str_no_match_found', 'No match found. Please select '));
    } catch (error) {
      if (asked !== question.current) return;
      MyApp.showFailure(error);
    }
    setPhase(isContact ? 'idle' : 'open');
  }

  function show(pincode: string, places: LocationData[]): void {
    setPhase('found');
    write(addressOf(pincode, places[0]!));
    lists.fill('city', places.map(cityOf));
    if (latest.current.onTop && !isTypingElsewhere()) openChooser('city', true, setCity);
  }

  function openChooser(level: Level, isAddAllowed: boolean, onSelect: (entry: AddressEntry) => void): void {
    const choices = { choices: lists[level], empty: missingAbove(level, latest.current.value) };
    const page = <SearchAddressMaster {...choices} isAddAllowed={isAddAllowed} onSelect={onSelect} />;
    openPage(page);
  }

  function setCity({ name, id, place, pincode = '' }: AddressEntry): void {
    const { value } = latest.current;
    const lacksPincode = form === 'signUp' && value.pincode.length < COMPLETE;
    const byHand = { ...value, city: name, location_id: id, pincode: (lacksPincode && pincode) || value.pincode };
    write(place ? addressOf(value.pincode, place) : byHand);
  }

  function setArea(level: Level, name: string): void {
    const below = levelsBelow(level);
    const emptied = Object.fromEntries(below.map((one) => [one, '']));
    const address = { ...latest.current.value, ...emptied, [level]: name, location_id: '' };
    write(address);
    lists.clearBelow(level);
    void lists.loadFor(below[0]!, address);
  }

  function choose(level: Level): void {
    if (!isContact) lists.complete(level, value);
    openChooser(level, level !== 'city' || !isContact, (entry) => {
      if (level !== 'city') setArea(level, entry.name);
      else setCity(entry.id === '0' ? { ...entry, id: '' } : entry);
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the address that the form opened with counts
  useEffect(() => {
    void lists.load('country', () => countryChoices(form !== 'signUp'));
    if (isContact && value.pincode !== '') void addSavedPlaces();
    return () => {
      question.current += 1;
      clearTimeout(timer.current);
      lists.clear();
    };
  }, []);

  /** A group's contact details offer the cities of their saved pincode at once. */
  async function addSavedPlaces(): Promise<void> {
    const asked = ++question.current;
    const places = await placesOf(value.pincode).catch(() => null);
    if (asked !== question.current || !places?.[0]) return;
    write({ ...latest.current.value, district: textOf(places[0].district) });
    lists.fill('city', places.map(cityOf));
  }

  return {
    /** For the element around the rows. */
    frame,
    address: earlier ? { ...earlier, pincode: value.pincode } : value,
    problems,
    lists,
    isLoading: phase === 'loading',
    isPincodeFound: phase === 'found',
    isAddressVisible: phase === 'found' || phase === 'open',
    /** The address on view belongs to an earlier pincode than the one being typed. */
    isOutdated: earlier !== null,
    /** Whether a row reacts to a tap now. */
    canChoose: (level: Level) => earlier === null && (level === 'city' || (phase === 'open' && !isContact)),
    setPincode,
    choose,
    /** Whether the rows can be opened without a pincode. */
    canOpenRows: phase === 'idle' && value.pincode.length < COMPLETE,
    openRows(): void {
      clearTimeout(timer.current);
      setEarlier(null);
      setPhase('open');
    },
  };
}
