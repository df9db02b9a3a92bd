import { flushSync } from 'react-dom';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import { mapAddress } from './PlaceFields';

interface Answers {
  /** Called if the member wants to change the address. */
  onChange: () => unknown;
  onSave: () => unknown;
}

/** Asks whether the business is where the phone is, as its page would lead customers there. */
export function askAboutPosition(onAnswer: (isHere: boolean) => unknown): void {
  const answer = (isHere: boolean) => () => {
    close();
    void onAnswer(isHere);
  };
  const close = showDialog(
    <AlertDialog
      actions={[
        { text: label('app_str_no', 'No'), run: answer(false) },
        { text: label('app_str_yes', 'Yes'), run: answer(true) },
      ]}
    >
      {label('app_str_is_business_here', 'Is your business where you are now? The map leads customers there.')}
    </AlertDialog>,
  );
}

/** Says that a business which has moved to another city still has its old address, and asks what to do. */
export function askAboutAddress(city: string, { onChange, onSave }: Answers): void {
  const closeAnd = (run: () => unknown) => () => {
    // The dialog goes at once, so that the focus is back on the page before `run` moves it.
    flushSync(() => close());
    void run();
  };
  const close = showDialog(
    <AlertDialog
      actions={[
        { text: label('app_str_change_address', 'Change address'), run: closeAnd(onChange) },
        { text: label('app_str_save_anyway', 'Save anyway'), run: closeAnd(onSave), destructive: true },
      ]}
    >
      {label('app_str_address_left_behind', 'The city is now {city}, but “{field}” hasn’t changed. Customers go by it.')
        .replace('{city}', () => city)
        .replace('{field}', mapAddress)}
    </AlertDialog>,
  );
}
