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

/** A required field for a place. Typing opens the search by pincode, since only that knows the place's id. */
export function PlaceField({ onSelect, ...field }: PlaceFieldProps) {
  const openPage = useOpenPage();
  const search = () => openPage(<SelectAddressFromPincode onSelect={onSelect} />);
  return (
    <LabelledField
      {...field}
      inputMode="none"
      onClick={search}
      // The search gets the focus before the key writes anything, so it gets the first digit, too.
      onKeyDown={(event) => isTyping(event) && search()}
      onChange={search}
      customValidator={(text) =>
        text.trim() === '' && label('app_str_empty_pincode', 'Please enter a pincode of 6 digits')
      }
    />
  );
}
