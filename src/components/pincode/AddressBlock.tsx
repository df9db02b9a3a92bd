import { ChevronRight } from 'lucide-react';
import { type ReactNode, useRef } from 'react';
import { label } from '@/core/LanguageLabels';
import { useObservable } from '@/core/observable';
import type { FieldProps } from '../fields';
import { Spinner } from '../Spinner';
import styles from './AddressBlock.module.css';
import { type Level, levelNames } from './addressLists';
import type { usePincode } from './usePincode';

type Picker = ReturnType<typeof usePincode>;
/** Draws a field in the look of its form, with a label. */
export type RowField = (
  props: Pick<FieldProps, 'hint' | 'value' | 'onChange' | 'end' | 'maxLines' | 'customValidator'>,
) => ReactNode;

const pincodeLabel = (): string => label('app_str_edit_business_pincode', 'Pincode');

interface AddressBlockProps {
  picker: Picker;
  pincode: RowField;
  row: RowField;
  /** Stands at the right end of the pincode's row. */
  action?: ReactNode;
  /** Shows only the city of the address. */
  cityOnly?: boolean;
}

/** A field for the pincode and, once there is something to show or to choose, fields for the address. */
export function AddressBlock({ picker, pincode, row, action, cityOnly }: AddressBlockProps) {
  const levels: Level[] = cityOnly ? ['city'] : ['country', 'state', 'district', 'city'];
  const { problemsWith, phase } = picker;
  const isAddressVisible = phase === 'found' || phase === 'open';
  return (
    <div ref={picker.frame} className={styles.block} tabIndex={-1}>
      {pincode({
        hint: pincodeLabel(),
        value: picker.address.pincode,
        onChange: picker.setPincode,
        // While the city's field is hidden, its problem shows at the pincode.
        customValidator: (pincode) => {
          const problems = problemsWith({ pincode });
          return problems?.pincode || (!isAddressVisible && problems?.city);
        },
        end: (
          <>
            {phase === 'loading' && <Spinner size={22} />}
            {action}
          </>
        ),
      })}
      {isAddressVisible && levels.map((level) => <ChoiceRow key={level} level={level} picker={picker} field={row} />)}
    </div>
  );
}

/** A field for a part of the address. A tap anywhere on it opens the list to choose from. */
function ChoiceRow({ level, picker, field }: { level: Level; picker: Picker; field: RowField }) {
  const { isLoading } = useObservable(picker.lists[level]);
  const name = levelNames[level]();
  const value = picker.address[level];
  const canChoose = picker.canChoose(level) && !picker.isOutdated;
  const customValidator = level === 'city' ? (city: string) => picker.problemsWith({ city })?.city : undefined;
  const cover = useRef<HTMLButtonElement>(null);
  const end = isLoading ? <Spinner size={22} /> : canChoose && <ChevronRight size={20} />;
  return (
    <div className={styles.choice} data-outdated={picker.isOutdated || undefined}>
      {/* The field is `inert`. If it is wrong, the button that covers it gets the focus. */}
      <div inert onInvalidCapture={() => cover.current!.focus({ preventScroll: true })}>
        {field({ hint: name, value, end, maxLines: 3, customValidator })}
      </div>
      <button
        ref={cover}
        type="button"
        className={styles.cover}
        aria-label={[name, value].filter(Boolean).join(': ')}
        disabled={!canChoose}
        onClick={() => picker.choose(level)}
      />
    </div>
  );
}
