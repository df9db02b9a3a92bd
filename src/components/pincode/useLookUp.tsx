import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useOnTop, useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { useTypingPause } from '../useSearch';
import {
  type Address,
  type AddressEntry,
  COMPLETE,
  inCity,
  noAddress,
  type PincodeProps,
  placesOf,
  storedPincode,
} from './address';
import { AddressLists } from './addressLists';
import { SearchAddressMaster } from './SearchAddressMaster';

/** The fields of the address are hidden, wait for the look-up, show what it found, or are open for choosing by hand. */
type Phase = 'idle' | 'loading' | 'found' | 'open';

interface Rules {
  /** From so many digits on, a changed text counts as another pincode, and the old address is removed. */
  shortest: number;
  /** The phase after a look-up that finds nothing. */
  inVain: Phase;
  hidesKeyboard: boolean;
}

/** Looks up what is typed as a pincode, takes over its first place, and offers its cities. */
export function useLookUp({ value, onChange, problems }: PincodeProps, { shortest, inVain, hidesKeyboard }: Rules) {
  const openPage = useOpenPage();
  const isOnTop = useOnTop();
  const frame = useRef<HTMLDivElement>(null);
  const [lists] = useState(() => new AddressLists());
  const [phase, setPhase] = useState<Phase>(value.pincode === '' ? 'idle' : 'open');
  /**
   * The address of the old pincode, while another one is being typed. It stays on view, but the form no longer has it:
   * it can't be sent with a pincode that it doesn't belong to.
   */
  const [earlier, setEarlier] = useState<Address | null>(null);
  const address = { ...(earlier ?? value), pincode: value.pincode };
  /** The address that the member has chosen by hand. Only a look-up that finds a place replaces it. */
  const [ownChoice, setOwnChoice] = useState(value.pincode === '' && value.city !== '' ? value : null);

  function setPincode(typed: string): void {
    const pincode = storedPincode(typed);
    const isAnother = pincode.length >= shortest;
    const before = ownChoice ?? address;
    setEarlier(isAnother ? before : null);
    if (phase === 'loading') setPhase(ownChoice ? 'open' : 'idle');
    onChange({ ...(isAnother ? noAddress : before), pincode });
  }

  /** Takes over what the member has chosen in the fields of the address. */
  function keepChoice(chosen: Address): void {
    if (phase === 'open') setOwnChoice(chosen);
    onChange(chosen);
  }

  /** Goes on after a look-up without a result. An address that was chosen by hand comes back. */
  function goOnWithout(next: Phase): void {
    setPhase(ownChoice ? 'open' : next);
    if (ownChoice) onChange({ ...ownChoice, pincode: value.pincode });
  }

  /**
   * Whether the member types in another field by now, since the look-up may take long. Then that field keeps the focus,
   * and the first place is chosen for them.
   */
  function isTypingElsewhere(): boolean {
    const inUse = document.activeElement;
    return inUse?.matches('input, textarea') === true && !frame.current?.contains(inUse);
  }

  useTypingPause(earlier && value.pincode, () => {
    setEarlier(null);
    lists.clearBelow('country');
    if (value.pincode.length < COMPLETE) return goOnWithout('idle');
    setPhase('loading');
    // Removes the message about the last look-up.
    MyApp.hideMessage();
    // The focus comes back here when the page that opens next has closed.
    if (hidesKeyboard && !isTypingElsewhere()) frame.current?.focus({ preventScroll: true });
  });

  function show(places: AddressEntry[]): void {
    if (!places[0]) throw new Failure(label('app_str_no_match_found', 'No match found. Please select '));
    const first = inCity(value, places[0]);
    setPhase('found');
    setOwnChoice(null);
    onChange(first);
    lists.fill('city', places);
    const setCity = (city: AddressEntry) => onChange(inCity(first, city));
    const chooser = <SearchAddressMaster level="city" choices={lists.city} isAddAllowed onSelect={setCity} />;
    if (isOnTop && !isTypingElsewhere()) openPage(chooser);
  }
  usePlaces(phase === 'loading' ? value.pincode : '', show, (failure) => {
    goOnWithout(inVain);
    void lightHaptic();
    MyApp.showFailure(failure);
  });

  /** Shows the fields of the address, for a member who doesn't know the pincode. */
  function openRows(): void {
    setEarlier(null);
    setPhase('open');
    onChange({ ...value, pincode: '' });
  }

  /** Returns what would be wrong with the address after this change. */
  const problemsWith = (changed: Partial<Address>) => problems?.({ ...value, ...changed });

  return { frame, address, isOutdated: earlier !== null, problemsWith, lists, phase, setPincode, keepChoice, openRows };
}

/** Asks for the places of a pincode, unless it is empty. If the pincode changes meanwhile, the reply is dropped. */
export function usePlaces(pincode: string, show: (places: AddressEntry[]) => void, fail = (_: unknown) => {}): void {
  const onPlaces = useEffectEvent(show);
  const onFailure = useEffectEvent(fail);
  useEffect(() => {
    if (pincode === '') return;
    let isWanted = true;
    placesOf(pincode)
      .then((places) => isWanted && onPlaces(places))
      .catch((failure) => isWanted && onFailure(failure));
    return () => {
      isWanted = false;
    };
  }, [pincode]);
}
