import type { KeyboardEvent } from 'react';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { LabelledField } from '../fields';
import { type OnPlace, SelectAddressFromPincode } from './SelectAddressFromPincode';

interface PlaceFieldProps {
  labelText: string;
  hint: string;
  /** The address of the place. */
  value: string;
  onSelect: OnPlace;
}

const isTyping = ({ key, ctrlKey, metaKey }: KeyboardEvent) =>
  key.length === 1 && (key === 'v' || !(ctrlKey || metaKey));

/** A place that has to be given, found by its pincode: only the search knows its id, so one types there. */
export function PlaceField({ onSelect, ...field }: PlaceFieldProps) {
  const openPage = useOpenPage();
  const search = () => openPage(<SelectAddressFromPincode onSelect={onSelect} />);
  return (
    <LabelledField
      {...field}
      inputMode="none"
      onClick={search}
      // The search has the focus before the key writes anything, so that it gets the first digit, too.
      onKeyDown={(event) => isTyping(event) && search()}
      onChange={search}
      customValidator={(text) =>
        text.trim() === '' && label('app_str_empty_pincode', 'Please enter a pincode of 6 digits')
      }
    />
  );
}
