/*
 * Collects a new member's further answers in a sheet and hands them to the opener when the form is
 * submitted. Each answer goes through `tell`, which writes it to the opener's `told` ref first and
 * then to local state, so the chips and fields redraw and the ref is always up to date. The place
 * fields travel as one group to `SocialPincode`, which gets its pincode and city checks from here.
 * Sending the answers on is left entirely to `onProceed`.
 */
import { Info } from 'lucide-react';
import { type ReactNode, useId, useState } from 'react';
import { Chip, Chips } from '@/components/Chip';
import { CloseButton } from '@/components/CloseButton';
import { InfoDialog } from '@/components/dialogs/commonDialogs';
import { Form } from '@/components/Form';
import { IconButton } from '@/components/IconButton';
import { SocialPincode } from '@/components/pincode';
import { SocialButton } from '@/components/SocialButton';
import { Sheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { Validations } from '@/core/Validations';
import { useClosedByBack } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import type { NewUserDetails } from '../RegisterBody';
import form from '../signIn.module.css';
import styles from './MoreAboutYouDialog.module.css';

interface MoreAboutYouDialogProps {
  /** The dialling code of the member's phone, if it is known. */
  countryCode?: string;
  /** The answers so far. The opener holds them, so that they are there again when the sheet is opened once more. */
  told: { current: NewUserDetails };
  /**
   * Gets the answers as last rendered. Its result goes back to `Form`, so a handler that returns a
   * promise, such as `sendCode` in the sign-up screen, fits here too.
   */
  onProceed: (details: NewUserDetails) => unknown;
}

/** Asks a new member for the community, their place and their gender. Stays open after `onProceed` has got them. */
export function MoreAboutYouDialog({ countryCode, told, onProceed }: MoreAboutYouDialogProps) {
  // The ref is read as the initial value only, when the sheet mounts. Later writes to
  // `told.current` from elsewhere would not redraw the sheet, so changes have to go through
  // `tell`.
  const [details, setDetails] = useState(told.current);
  // `address` is whatever remains after these two fields. A field added to `NewUserDetails` would
  // therefore also be passed to `SocialPincode`, unless it is taken out here.
  const { isVarnak, gender, ...address } = details;
  function tell(change: Partial<NewUserDetails>): void {
    // Merges into the ref and not into `details`, because `details` stays the same until the next
    // render. If a pincode and then a city are told before that, the second call still finds the
    // first one's pincode. The spread makes a new object: React skips a state update with the same
    // reference, and the starting object belongs to the opener and must stay unchanged.
    told.current = { ...told.current, ...change };
    setDetails(told.current);
  }
  useClosedByBack();

  function explain(): void {
    const message = label('app_str_info_dialog_msg', 'Choose “Yes” if your family belongs to the community.');
    showDialog(<InfoDialog message={message} buttonText={label('app_str_ok', 'OK')} />);
  }

  const title = label('app_str_more_about_you', 'More about you');
  return (
    <Sheet label={title}>
      <Form onSubmit={() => onProceed(details)}>
        <header className={styles.head}>
          <h2>{title}</h2>
          <CloseButton />
        </header>
        <Question
          text={label('app_str_are_you_from_community', 'Are you from the community?')}
          help={
            <IconButton name={label('app_str_more_info', 'More information')} onClick={explain}>
              <Info size={20} />
            </IconButton>
          }
        >
          <Chip isChosen={isVarnak === 1} onClick={() => tell({ isVarnak: 1 })}>
            {label('app_str_yes', 'Yes')}
          </Chip>
          <Chip isChosen={isVarnak === 0} onClick={() => tell({ isVarnak: 0 })}>
            {label('app_str_no', 'No')}
          </Chip>
        </Question>
        <div className={form.fields}>
          <SocialPincode
            countryCode={countryCode}
            value={address}
            onChange={tell}
            problems={({ pincode, city }) => ({
              pincode: Validations.validatePincode.problem(pincode),
              city: Validations.validateCityField.problem(city),
            })}
          />
        </div>
        <Question text={label('app_str_gender', 'Gender')}>
          {genders().map(([code, text]) => (
            <Chip key={code} isChosen={gender === code} onClick={() => tell({ gender: gender === code ? 0 : code })}>
              {text}
            </Chip>
          ))}
        </Question>
        <div className={styles.button}>
          <SocialButton type="submit" text={label('app_str_button_proceed', 'Proceed')} />
        </div>
      </Form>
    </Sheet>
  );
}

/**
 * A function, so that the labels are looked up on each render and not once when the module loads.
 * Code 0 is not in the list because it means that nothing is chosen: with gender 2, a tap on 2
 * again gives 0, while a tap on 3 gives 3.
 */
const genders = (): [NewUserDetails['gender'], string][] => [
  [1, label('app_str_male', 'Male')],
  [2, label('app_str_female', 'Female')],
  [3, label('app_str_other', 'Other')],
];

/**
 * The fieldset takes its accessible name from the span alone, so the `help` button beside the text
 * does not become part of the question's name.
 */
function Question({ text, help, children }: { text: string; help?: ReactNode; children: ReactNode }) {
  // The sheet shows two questions at once. With a fixed id, both fieldsets would be named after
  // the first.
  const id = useId();
  return (
    <fieldset className={styles.question} aria-labelledby={id}>
      <div className={styles.text}>
        <span id={id}>{text}</span>
        {help}
      </div>
      <Chips>{children}</Chips>
    </fieldset>
  );
}
