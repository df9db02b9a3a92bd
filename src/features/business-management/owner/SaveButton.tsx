import { AppBarActionButton } from '@/components/AppBarActionButton';

/**
 * Saves the form with that id from the bar. It is no submit button: with one, Enter in a date, a pincode or a tag
 * would save and close a form that is still being edited.
 */
export function SaveButton({ form, text }: { form: string; text: string }) {
  const submit = () => (document.getElementById(form) as HTMLFormElement).requestSubmit();
  return <AppBarActionButton text={text} onClick={submit} />;
}
