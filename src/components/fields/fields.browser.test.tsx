/*
 * Draws the fields in a real browser and works them by keyboard, mouse and clipboard text, since
 * carets, focus and heights can't be checked without one. `Owner` plays the parent that holds a
 * field's text, and the small wrappers give components with other props the shape that it expects.
 * `expect.element` retries until the page agrees, while a plain `expect` looks once, so a test
 * first waits for what the page shows and then reads mocks or messages.
 */
import { type ComponentType, type ReactNode, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { cdp, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { MyApp, messages } from '@/core/MyApp';
import { Form } from '../Form';
import { SaveButton } from '../SaveButton';
import {
  CommonTextField,
  DateField,
  type FieldProps,
  LabelledField,
  optionsOf,
  PhoneNumberInputField,
  ProfileTextField,
  SelectField,
  SocialTextFormField,
  SwitchRow,
  TextBorderFields,
} from '.';

/**
 * Finds its field by the name "field", which the default hint supplies. A test may replace the
 * hint, but `value` and `onChange` come last, so the text stays in this state.
 */
function Owner({ field: Field, ...props }: { field: ComponentType<FieldProps> } & Partial<FieldProps>) {
  const [value, setValue] = useState('');
  return <Field hint="field" {...props} value={value} onChange={setValue} />;
}

const Icon = (props: FieldProps) => <CommonTextField {...props} icon={null} />;
const Digits = (props: FieldProps) => <TextBorderFields {...props} restrictSpecialChars />;
/**
 * 52 letters, more than the 32 that the first case below expects to be kept.
 */
const letters = 'abcdefghijklmnopqrstuvwxyzabcdefghijklmnopqrstuvwxyz';

// The phone number holds 17 digits, of which the default limit keeps 13. "Rs. 1,250.50" becomes
// 125050 and is then cut to 1250. "a-1 ñ" passes unchanged, the one case without a message.
test.each([
  ['CommonTextField', Icon, {}, letters, letters.slice(0, 32)],
  ['ProfileTextField with a limit', ProfileTextField, { maxLength: 6 }, letters, 'abcdef'],
  ['PhoneNumberInputField', PhoneNumberInputField, {}, '+91 98765-43210 / 12345', '9198765432101'],
  ['TextBorderFields', TextBorderFields, {}, 'a-1 ñ', 'a-1 ñ'],
  ['TextBorderFields for digits', Digits, { maxLength: 4 }, 'Rs. 1,250.50', '1250'],
])('%s keeps of a pasted text what it takes, and says so', async (_name, field, props, pasted, kept) => {
  // The messages are shared by all cases, so one left over from the case before would spoil the
  // count.
  MyApp.hideMessage();
  const screen = await render(<Owner field={field} {...props} />);
  await screen.getByLabelText('field').click();
  // As the clipboard of a phone's keyboard does, without a paste event.
  await cdp().send('Input.insertText', { text: pasted });
  await expect.element(screen.getByLabelText('field')).toHaveValue(kept);
  // One paste gives one message, however many characters were dropped.
  expect(messages.value).toHaveLength(kept === pasted ? 0 : 1);
});

// The caret is what matters here. The x is dropped and the caret returns to its place behind the
// 1, so the 2 lands there. The 9 doesn't fit: four digits stand after the caret, which leaves room
// for two before it, and 12 already fills that. Backspace then takes the 2 and 0 replaces it. Had
// the caret jumped to the end, the result would be 123450.
test('a digit typed into the middle of a number stands there, and never costs the last one', async () => {
  const screen = await render(<Owner field={PhoneNumberInputField} maxLength={6} />);
  const field = screen.getByLabelText('field');
  await field.fill('13456');
  await userEvent.keyboard('{Home}{ArrowRight}x2');
  await expect.element(field).toHaveValue('123456');
  await userEvent.keyboard('9');
  await expect.element(field).toHaveValue('123456');
  await userEvent.keyboard('{Backspace}0');
  await expect.element(field).toHaveValue('103456');
});

const Underlined = (props: FieldProps) => <ProfileTextField {...props} />;
/**
 * Without a hint, the name "field" has to come from the label element.
 */
const Filled = (props: FieldProps) => <SocialTextFormField {...props} hint="" labelText="field" />;

test.each([TextBorderFields, Underlined, Filled])(
  'checking a form shows what is wrong under its field, until it is right',
  async (field) => {
    const submitted = vi.fn();
    const form = (children: ReactNode) => (
      <Form onSubmit={submitted}>
        {children}
        <button type="submit">Save</button>
      </Form>
    );
    const screen = await render(
      form(<Owner field={field} customValidator={(text) => text === '' && 'Please enter a title'} />),
    );
    const input = screen.getByLabelText('field');
    // A locator searches anew at each use, so it can be made before the message exists.
    const problem = screen.getByText('Please enter a title');
    await expect.element(input).toHaveAttribute('aria-required', 'true');
    await expect.element(input).toHaveAttribute('aria-invalid', 'false');
    await screen.getByRole('button').click();
    await expect.element(problem).toBeVisible();
    await expect.element(input).toHaveAttribute('aria-invalid', 'true');
    expect(submitted).not.toHaveBeenCalled();

    // The refused form has put the focus into the field, so the keys below reach it without a
    // click.
    await expect.element(input).toHaveFocus();
    // The validator refuses just the empty text, yet the message must stay: blanks alone don't
    // count as an entry.
    await userEvent.keyboard('  ');
    await expect.element(problem).toBeVisible();
    // The message has to go while typing, without a second press of the button.
    await userEvent.keyboard('Diwali');
    await expect.element(problem).not.toBeInTheDocument();
    await expect.element(input).toHaveAttribute('aria-invalid', 'false');
    await screen.getByRole('button').click();
    expect(submitted).toHaveBeenCalledOnce();
  },
);

// One day before the first and one day after the last of 17 to 19 May. The limits themselves are
// allowed.
test.each([
  ['2026-05-16', 'Please choose 17-May-2026 or a later day'],
  ['2026-05-20', 'Please choose 19-May-2026 or an earlier day'],
])('%s is refused at its field, in the app’s words', async (day, problem) => {
  const submitted = vi.fn();
  const screen = await render(
    <Form onSubmit={submitted}>
      <DateField labelText="Day" min="2026-05-17" max="2026-05-19" value={day} onChange={() => {}} />
      <button type="submit">Save</button>
    </Form>,
  );
  await screen.getByRole('button').click();
  await expect.element(screen.getByLabelText('Day')).toHaveAccessibleDescription(problem);
  // The same words must also come up as the latest message.
  expect(messages.value.at(-1)?.text).toBe(problem);
  expect(submitted).not.toHaveBeenCalled();
});

// The button stands outside the form and is tied to it by id. `expect.unreachable` throws if
// anything sends the form.
test('Enter leads on to a day, to a list and at last to the main button, and turns a switch; it never sends the form', async () => {
  const ignore = () => {};
  const turn = vi.fn();
  const screen = await render(
    <>
      <SaveButton form="form" text="Save" />
      <Form id="form" onSubmit={expect.unreachable}>
        <Owner field={TextBorderFields} />
        <DateField labelText="Day" value="2026-05-17" onChange={ignore} />
        <SelectField labelText="Privacy" options={optionsOf(['Public', 'Private'])} value="Public" onChange={ignore} />
        <SwitchRow text="Cards" isOn onChange={turn} />
        <button type="button">Add</button>
        <Owner field={TextBorderFields} hint="last" enterKeyHint="done" />
      </Form>
    </>,
  );
  await screen.getByLabelText('field').click();
  await userEvent.keyboard('{Enter}');
  await expect.element(screen.getByLabelText('Day')).toHaveFocus();
  await userEvent.keyboard('{Enter}');
  await expect.element(screen.getByLabelText('Privacy')).toHaveFocus();
  // Tab goes from the list to the switch, and Enter there has to turn it as a tap would.
  await userEvent.keyboard('{Tab}{Enter}');
  expect(turn).toHaveBeenCalledOnce();
  await screen.getByLabelText('last').click();
  await userEvent.keyboard('{Enter}');
  await expect.element(screen.getByText('Save')).toHaveFocus();
  // The field can hold several lines, so an Enter that wasn't caught would leave a line break in
  // it.
  await expect.element(screen.getByLabelText('last')).toHaveValue('');
});

// The promise stays open until `fail` is called, which keeps the first sending under way during
// the second click of the double click.
test('a form goes out once, however fast it is tapped, and again after it has failed', async () => {
  let fail = () => {};
  const work = new Promise<void>((_, reject) => {
    fail = reject;
  });
  const submitted = vi.fn(() => work);
  const screen = await render(
    <Form onSubmit={submitted}>
      <button type="submit">Save</button>
    </Form>,
  );
  await screen.getByRole('button').dblClick();
  expect(submitted).toHaveBeenCalledOnce();
  fail();
  // Waits until the rejection has gone through, and keeps it from failing the test itself.
  await work.catch(() => {});
  await screen.getByRole('button').click();
  expect(submitted).toHaveBeenCalledTimes(2);
});

const Labelled = (props: FieldProps) => <SocialTextFormField {...props} hint="" labelText="field" maxLines={10} />;

// Four line breaks make five lines, so the growth divided by four is the height of one line. Forty
// breaks make 41 lines, but the box must stop at ten: the first line and nine more. The 200
// characters stay far below `maxLength`, so nothing is cut.
test.each([TextBorderFields, Labelled])('a field grows with its text up to its last line: %o', async (field) => {
  const screen = await render(<Owner field={field} maxLength={5000} />);
  const box = screen.getByLabelText('field');
  const height = () => box.element().getBoundingClientRect().height;
  const one = height();
  await box.fill('line\n'.repeat(4));
  const line = (height() - one) / 4;
  // A box that never grew would give 0 here and pass the last check too.
  expect(line).toBeGreaterThan(15);
  await box.fill('line\n'.repeat(40));
  expect(height()).toBeCloseTo(one + 9 * line, 0);
});

// Addresses lose the blanks around them and number fields get 0 to 9 for other scripts' digits,
// while plain text keeps both its own digits and its last blank.
test.each([
  ['email', 'asha@example.com ', 'asha@example.com'],
  ['url', ' https://example.com ', 'https://example.com'],
  ['decimal', '१२.५', '12.5'],
  ['tel', '૯૮૭૬', '9876'],
  ['text', 'गाँव २ ', 'गाँव २ '],
] as const)('a field for %s takes "%s" as "%s"', async (inputMode, typed, taken) => {
  const onChange = vi.fn();
  const screen = await render(
    <LabelledField labelText="Field" hint="" value="" inputMode={inputMode} onChange={onChange} />,
  );
  await screen.getByLabelText('Field').fill(typed);
  // Matches the whole list of arguments, so a field without `digitsOnly` must not pass `written`.
  expect(onChange).toHaveBeenLastCalledWith(taken);
});
