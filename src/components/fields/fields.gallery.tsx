/*
 * Maps the names of field components to functions that draw samples of them: empty, filled in,
 * switched off or with several lines. `Try` plays the parent and holds the text, so that typing
 * shows. Where a sample needs margins, a row or a box, the wrapper around it supplies them.
 */
import { Briefcase, Mail, Plus } from 'lucide-react';
import { type ComponentType, type FormEvent, useState } from 'react';
import { AppBarActionButton } from '../AppBarActionButton';
import { SocialButton } from '../SocialButton';
import {
  BorderlessStringTextField,
  CommonTextField,
  CustomInput,
  EditBusinessStringTextField,
  type FieldProps,
  MultilineField,
  PasswordTextField,
  PhoneNumberInputField,
  ProfileTextField,
  SocialTextFormField,
  TextBorderFields,
} from '.';

/** A field that shows what is typed into it. */
function Try<P extends object>({
  field: Field,
  text = '',
  ...props
}: { field: ComponentType<P>; text?: string } & Omit<P, 'value'>) {
  // `text` is just the start: a later change of the prop wouldn't reach the field.
  const [value, setValue] = useState(text);
  // TypeScript can't prove that the remaining props make up `P`, hence the cast. `value` and
  // `onChange` come last, so an `onChange` given to `Try` has no effect.
  return <Field {...(props as unknown as P)} value={value} onChange={setValue} />;
}

/**
 * 93 characters, so it fits the limit of 500 below.
 */
const long = 'A text of several lines, which lets the field grow until it has reached its greatest height. ';

export const gallery = {
  CommonTextField: () => (
    <>
      <Try field={CommonTextField} hint="E-mail" icon={<Mail size={20} />} inputMode="email" />
      <Try field={CommonTextField} hint="Name" text="Asha Patel" icon={<Mail size={20} />} />
      <Try field={CommonTextField} hint="Off" text="Can't be changed" icon={<Mail size={20} />} isEnabled={false} />
    </>
  ),
  PasswordTextField: () => <Try field={PasswordTextField} hint="Password" text="member123" />,
  // The bare field draws no box and no row, so it stands in a flex row here.
  PhoneNumberInputField: () => (
    <div style={{ display: 'flex', margin: '0 16px' }}>
      <Try field={PhoneNumberInputField} hint="Mobile number" />
    </div>
  ),
  ProfileTextField: () => (
    <div style={{ margin: '0 16px' }}>
      <Try field={ProfileTextField} hint="Occupation" />
      <Try field={ProfileTextField} hint="About you" maxLines={4} maxLength={500} text={long} />
    </div>
  ),
  // Stands in a form so that the button can set off the check of the title. Without
  // `preventDefault`, sending the form would load the page anew.
  TextBorderFields: () => (
    <form
      style={{ display: 'grid', gap: 12, margin: '0 16px' }}
      onSubmit={(event: FormEvent) => event.preventDefault()}
    >
      <Try field={TextBorderFields} hint="Title" customValidator={(text: string) => !text && 'Please enter a title'} />
      <Try field={TextBorderFields} hint="Description" minLines={4} text={long} />
      <Try field={TextBorderFields} hint="Amount, digits only" restrictSpecialChars />
      <SocialButton type="submit" text="Check" topMargin={0} />
    </form>
  ),
  // The second sample puts a button into the label's row, which also drops the `data-gap` mark
  // from the box. The third starts at three lines and grows to six.
  EditBusinessStringTextField: () => (
    <>
      <Try field={EditBusinessStringTextField} labelText="Business name" text="Patel Handlooms" />
      <Try
        field={EditBusinessStringTextField}
        labelText="Phone numbers"
        actionWidget={<AppBarActionButton text="Add" />}
      />
      <Try field={EditBusinessStringTextField} labelText="About" minLines={3} maxLines={6} />
    </>
  ),
  // Without a hint, the label lies in the empty first field and floats above the text of the
  // second.
  SocialTextFormField: () => (
    <div style={{ margin: '0 16px' }}>
      <Try field={SocialTextFormField} labelText="Job title" icon={<Briefcase size={22} />} />
      <Try field={SocialTextFormField} labelText="Company" text="Patel Handlooms" icon={<Briefcase size={22} />} />
      <Try field={SocialTextFormField} labelText="Cancel reason" hint="Please enter reason" maxLines={5} />
    </div>
  ),
  // The rounded box belongs to the wrapper, so the button can stand inside it, beside a text that
  // grows to four lines.
  BorderlessStringTextField: () => (
    <div
      style={{ display: 'flex', margin: '0 16px', padding: '0 16px', borderRadius: 24, background: 'var(--surface)' }}
    >
      <Try field={BorderlessStringTextField} hint="Write a comment" maxLines={4} />
      <AppBarActionButton text="Send" />
    </div>
  ),
  CustomInput: () => (
    <div style={{ display: 'flex', alignItems: 'center', gap: 8, margin: '0 16px' }}>
      <Plus size={20} />
      <Try field={CustomInput} hint="Search a place" />
    </div>
  ),
  // The cast sets `P` to `FieldProps`, so `Try` checks this sample's props against those.
  MultilineField: () => (
    <div style={{ margin: '0 16px' }}>
      <Try field={MultilineField as ComponentType<FieldProps>} hint="Write something" />
    </div>
  ),
};
