import { MapPin, MapPinned } from 'lucide-react';
import type { ReactNode } from 'react';
import { Styles } from '@/core/Styles';
import { starred } from '@/core/starred';
import {
  BorderlessStringTextField,
  Checked,
  checkOf,
  EditBusinessStringTextField,
  ProfileTextField,
  SocialTextFormField,
} from '../fields';
import { AddressBlock } from './AddressBlock';
import type { PincodeProps } from './address';
import styles from './editForms.module.css';
import { useContactPincode } from './useContactPincode';
import { usePincode } from './usePincode';

/** The address of the profile's edit form. */
export function SocialUserPincode(props: PincodeProps) {
  return (
    <AddressBlock
      picker={usePincode(props)}
      pincode={(field) => (
        <Labelled text={starred(field.hint)}>
          <ProfileTextField {...field} inputMode="numeric" autoComplete="postal-code" enterKeyHint="next" />
        </Labelled>
      )}
      row={(field) => (
        <Labelled text={field.hint}>
          <ProfileTextField {...field} />
        </Labelled>
      )}
    />
  );
}

/** A label above a field. Screen readers skip it, since the field has the same name. */
function Labelled({ text, children }: { text: string; children: ReactNode }) {
  return (
    <>
      <p className={styles.label} style={Styles.profileLabelStyle()} aria-hidden="true">
        {text}
      </p>
      {children}
    </>
  );
}

/** The address of a new business. */
export function SocialAddBusinessPincode(props: PincodeProps) {
  return (
    <AddressBlock
      picker={usePincode(props)}
      pincode={({ hint, ...field }) => (
        <SocialTextFormField
          {...field}
          labelText={starred(hint)}
          icon={<MapPinned size={20} />}
          autoComplete="postal-code"
        />
      )}
      row={({ hint, ...field }) => <SocialTextFormField {...field} labelText={hint} icon={<MapPin size={20} />} />}
    />
  );
}

/** The address of the business that is being edited. Its form gives "0" for the location id that it doesn't know. */
export function SocialBusinessPincode(props: PincodeProps) {
  return (
    <AddressBlock
      picker={usePincode(props)}
      pincode={({ hint, ...field }) => (
        <EditBusinessStringTextField
          {...field}
          labelText={starred(hint)}
          autoComplete="postal-code"
          enterKeyHint="next"
        />
      )}
      row={({ hint, ...field }) => <EditBusinessStringTextField {...field} labelText={hint} />}
    />
  );
}

/** The address of a group's contact details, which only a pincode can change. */
export function SocialContactDetailsPincode(props: PincodeProps) {
  return (
    <AddressBlock
      picker={useContactPincode(props)}
      pincode={({ customValidator, ...field }) => (
        <Checked className={styles.boxed} {...checkOf({ ...field, customValidator })}>
          <p aria-hidden="true">{field.hint}</p>
          <div className={styles.box}>
            <BorderlessStringTextField {...field} inputMode="numeric" autoComplete="postal-code" enterKeyHint="next" />
          </div>
        </Checked>
      )}
      row={({ hint, ...field }) => <EditBusinessStringTextField {...field} labelText={hint} padding={12} />}
    />
  );
}
