import { Info } from 'lucide-react';
import { type ReactNode, useId, useState } from 'react';
import { CloseButton } from '@/components/CloseButton';
import { InfoDialog } from '@/components/dialogs/commonDialogs';
import { noAddress, SocialPincode } from '@/components/pincode';
import { SocialButton } from '@/components/SocialButton';
import { Sheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { Validations } from '@/core/Validations';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import type { NewUserDetails } from '../RegisterBody';
import styles from './MoreAboutYouDialog.module.css';

interface MoreAboutYouDialogProps {
  /** The dialling code of the member's phone, where it is known. */
  countryCode?: string;
  onProceed: (details: NewUserDetails) => unknown;
}

/** Asks a new member for the community, their place and their gender. It stays open when it hands them over. */
export function MoreAboutYouDialog({ countryCode, onProceed }: MoreAboutYouDialogProps) {
  const close = useClose();
  const [isVarnak, setIsVarnak] = useState<NewUserDetails['isVarnak']>(1);
  const [gender, setGender] = useState<NewUserDetails['gender']>(0);
  const [address, setAddress] = useState(noAddress);
  // A tap beside the sheet must not lose the entries, but a back press means it.
  useBackGuard(() => {
    close();
    return true;
  });

  function proceed(): unknown {
    MyApp.hideKeyboard();
    const isValid = Validations.validatePincode(address.pincode) && Validations.validateCityField(address.city);
    return isValid && onProceed({ isVarnak, gender, ...address });
  }

  function explain(): void {
    const message = label('app_str_info_dialog_msg', 'Choose “Yes” if your family belongs to the community.');
    showDialog(<InfoDialog message={message} buttonText={label('app_str_ok', 'OK')} />);
  }

  const title = label('app_str_more_about_you', 'More about you');
  return (
    <Sheet label={title}>
      <div className={styles.sheet}>
        <header className={styles.head}>
          <h2>{title}</h2>
          <CloseButton />
        </header>
        <Question
          text={label('app_str_are_you_from_community', 'Are you from the community?')}
          help={
            <button type="button" aria-label={label('app_str_more_info', 'More information')} onClick={explain}>
              <Info size={20} />
            </button>
          }
        >
          <Choice text={label('app_str_yes', 'Yes')} isChosen={isVarnak === 1} onClick={() => setIsVarnak(1)} />
          <Choice text={label('app_str_no', 'No')} isChosen={isVarnak === 0} onClick={() => setIsVarnak(0)} />
        </Question>
        <div className={styles.fields}>
          <SocialPincode countryCode={countryCode} value={address} onChange={setAddress} />
        </div>
        <Question text={label('app_str_gender', 'Gender')}>
          {genders().map(([code, text]) => (
            <Choice
              key={code}
              text={text}
              isChosen={gender === code}
              onClick={() => setGender(gender === code ? 0 : code)}
            />
          ))}
        </Question>
        <SocialButton text={label('app_str_button_proceed', 'Proceed')} onClick={proceed} />
      </div>
    </Sheet>
  );
}

const genders = (): [NewUserDetails['gender'], string][] => [
  [1, label('app_str_male', 'Male')],
  [2, label('app_str_female', 'Female')],
  [3, label('app_str_other', 'Other')],
];

function Question({ text, help, children }: { text: string; help?: ReactNode; children: ReactNode }) {
  const id = useId();
  return (
    <fieldset className={styles.question} aria-labelledby={id}>
      <div className={styles.text}>
        <span id={id}>{text}</span>
        {help}
      </div>
      <div className={styles.choices}>{children}</div>
    </fieldset>
  );
}

function Choice({ text, isChosen, onClick }: { text: string; isChosen: boolean; onClick: () => void }) {
  return (
    <button type="button" className={styles.choice} aria-pressed={isChosen} onClick={onClick}>
      {text}
    </button>
  );
}
