/*
 * Joins the address state of `usePincode` to the fields that `AddressBlock` lays out, and adds a
 * button for members who don't know their pincode, which opens the rows for choosing by hand.
 */
import { MapPin } from 'lucide-react';
import { label } from '@/core/LanguageLabels';
import { CommonTextField } from '../fields';
import { TextButton } from '../TextButton';
import { AddressBlock } from './AddressBlock';
import { COMPLETE, type PincodeProps } from './address';
import styles from './SocialPincode.module.css';
import { usePincode } from './usePincode';

/** The address of the sign-up forms. `countryCode` is the dialling code that the member chose there. */
export function SocialPincode({ countryCode = '+91', ...props }: PincodeProps & { countryCode?: string }) {
  const picker = usePincode(props, true);
  // An idle picker that holds "38" leaves the button enabled. "380001" disables it even before the
  // look-up starts, since six digits already count as complete.
  const mayNotKnow = picker.phase === 'idle' && props.value.pincode.length < COMPLETE;
  const icon = <MapPin size={20} />;
  return (
    <AddressBlock
      picker={picker}
      pincode={(field) => (
        <CommonTextField {...field} icon={icon} maxLength={9} inputMode="numeric" autoComplete="postal-code" />
      )}
      row={(field) => <CommonTextField {...field} icon={icon} />}
      action={
        <TextButton className={styles.unknown} disabled={!mayNotKnow} onClick={picker.openRows}>
          {label('app_str_dont_know_pincode', 'Don’t know pin code')}
        </TextButton>
      }
      cityOnly={picker.phase === 'found' && countryCode === '+91'}
    />
  );
}
