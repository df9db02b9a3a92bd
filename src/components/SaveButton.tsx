import { AppBarActionButton } from './AppBarActionButton';
import { submitForm } from './Form';

/**
 * Saves the form with that id from the bar. It is no submit button: with one, Enter in a date, a pincode or a tag
 * would save and close a form that is still being edited. By naming the form it becomes where Enter leads at last.
 */
export const SaveButton = ({ form, text }: { form: string; text: string }) => (
  <AppBarActionButton form={form} text={text} onClick={() => submitForm(form)} />
);
