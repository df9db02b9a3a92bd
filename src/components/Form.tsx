import { type FormEvent, type KeyboardEvent, type ReactNode, useEffect, useId, useRef } from 'react';
import { MyApp } from '@/core/MyApp';
import styles from './Form.module.css';
import { Screen } from './Screen';
import { SocialButton } from './SocialButton';

interface FormProps {
  id?: string;
  className?: string;
  /** Called once every field is right. If it returns a promise, the form can't be sent again until that ends. */
  onSubmit: () => unknown;
  /** Called if a field is wrong, after the member has been told. */
  onWrong?: () => unknown;
  children: ReactNode;
}

/** A form that checks its fields by their `customValidator` when it is sent. The first wrong one gets the focus. */
export function Form({ onSubmit, onWrong, children, ...props }: FormProps) {
  const isBusy = useRef(false);
  // The message about a wrong field goes with the form, as when its sheet closes.
  useEffect(() => () => MyApp.removeMessage(lastProblem), []);
  function submit(event: FormEvent<HTMLFormElement>): void {
    event.preventDefault();
    if (isBusy.current) return;
    if (!isRight(event.currentTarget)) {
      onWrong?.();
      return;
    }
    // The main button gets the focus, to try again from there if the work fails. A field would lose the focus, or open
    // the keyboard as it gets it back.
    focusMain(event.currentTarget, { preventScroll: true });
    const work = onSubmit();
    if (!(work instanceof Promise)) return;
    isBusy.current = true;
    const finish = () => {
      isBusy.current = false;
    };
    work.then(finish, finish);
  }
  return (
    <form {...props} onSubmit={submit} onKeyDown={goOn} noValidate>
      {children}
    </form>
  );
}

/** Fields below one another, with even gaps between and around them. */
export const Fields = ({ className = '', children }: { className?: string; children: ReactNode }) => (
  <div className={`${styles.fields} ${className}`}>{children}</div>
);

/** Sends the form with this id, for a button that doesn't submit it by itself. */
export const submitForm = (id: string) => formOf(id).requestSubmit();

/**
 * Whether every field is right, for a button beside the main one, such as "Save as draft". Neither may be a submit
 * button: Enter in a field would press whichever comes first.
 */
export const isFormRight = (id: string) => isRight(formOf(id));

const formOf = (id: string) => document.getElementById(id) as HTMLFormElement;

/**
 * The fields that the "next" key leads to. A list without an id, as the country before a phone number, belongs to the
 * field beside it.
 */
const FIELDS = ':is(input, textarea, select[id]):enabled:not([inert] *)';

/** The main button: a submit button, or one that names the form by `form` and calls `submitForm`. */
const MAIN = 'button:is([type=submit], [form]):enabled:not([inert] *)';

function focusMain(form: HTMLFormElement, options?: FocusOptions): void {
  const main = [...form.elements].find((one) => one.matches(MAIN)) as HTMLElement | undefined;
  if (main) main.focus(options);
  else MyApp.hideKeyboard();
}

/**
 * Moves the focus to the next field at the "next" key, and from the last field to the main button. Enter turns a
 * switch. Without this, both would submit the form, or break the line in a field that grows.
 */
function goOn(event: KeyboardEvent<HTMLFormElement>): void {
  const { key, currentTarget, nativeEvent } = event;
  const target = event.target as HTMLInputElement;
  const isSwitch = target.type === 'checkbox' || target.type === 'radio';
  const leadsOn = target.enterKeyHint === 'next' || (target.enterKeyHint === 'done' && target.matches('textarea'));
  const isMeant = key === 'Enter' && (isSwitch || leadsOn);
  if (!isMeant || event.defaultPrevented || nativeEvent.isComposing) return;
  event.preventDefault();
  if (isSwitch) {
    if (!event.repeat) target.click();
    return;
  }
  const fields = [...currentTarget.querySelectorAll<HTMLElement>(FIELDS)];
  const next = fields[fields.indexOf(target) + 1];
  if (next) next.focus();
  else focusMain(currentTarget);
}

/** The message about the first wrong field, from the last check of any form. */
let lastProblem = '';

function isRight(form: HTMLFormElement): boolean {
  const before = document.activeElement;
  MyApp.hideMessage();
  if (form.checkValidity()) {
    MyApp.hideKeyboard();
    return true;
  }
  // `form.elements` also has the fields that stand outside the form.
  const fields = [...form.elements] as HTMLInputElement[];
  const wrong = fields.find((field) => field.matches(':is(input, textarea, select):invalid'))!;
  wrong.focus({ preventScroll: true });
  wrong.scrollIntoView({ block: 'center' });
  // Screen readers read out what is wrong with a field as it gets the focus, so they can skip the message.
  const isHeard = before !== wrong && document.activeElement === wrong;
  lastProblem = wrong.validationMessage;
  MyApp.showSnackBar(lastProblem, { isHeard });
  return false;
}

interface FormScreenProps extends Omit<FormProps, 'id'> {
  title: string;
  /** The text of the main button. */
  submitText: string;
  /** Buttons at the right of the bar. */
  actions?: ReactNode;
}

/** A page that is a form: its fields scroll, and the main button stays in sight, also over the keyboard. */
export function FormScreen({ title, submitText, actions, ...form }: FormScreenProps) {
  const id = useId();
  return (
    <Screen
      title={title}
      name={title || submitText}
      actions={actions}
      footer={<SocialButton type="submit" form={id} text={submitText} />}
    >
      <Form id={id} {...form} />
    </Screen>
  );
}
