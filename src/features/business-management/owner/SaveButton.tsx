import { AppBarActionButton } from '@/components/AppBarActionButton';

/**
 * Submits the form with that id, from a plain button: with a submit button, Enter in any of its fields would save
 * and close a half-edited form.
 */
export const submitForm = (id: string) => (document.getElementById(id) as HTMLFormElement).requestSubmit();

/** The button in the bar of a long form. */
export function SaveButton({ form, text }: { form: string; text: string }) {
  return <AppBarActionButton text={text} onClick={() => submitForm(form)} />;
}
