import { AppBarActionButton } from './AppBarActionButton';
import { submitForm } from './Form';

/**
 * A button in the bar that saves the form with this id. It is no submit button: Enter in a date, a pincode or a tag
 * would save and close a form that is still being edited. It names the form, so that the "next" key leads to it after
 * the last field.
 */
export const SaveButton = ({ form, text }: { form: string; text: string }) => (
  <AppBarActionButton form={form} text={text} onClick={() => submitForm(form)} />
);
