import { type FormEvent, type KeyboardEvent, type ReactNode, useEffect, useId, useRef } from 'react';
import { MyApp } from '@/core/MyApp';
import styles from './Form.module.css';
import { Screen } from './Screen';
import { SocialButton } from './SocialButton';

interface FormProps {
  id?: string;
  className?: string;
  /** Called once every field is right, and not again before the promise that it may return has settled. */
  onSubmit: () => unknown;
  /** Called once where a field isn't, besides what the member reads. */
  onWrong?: () => unknown;
  children: ReactNode;
}

/** A form. Fields say what is right by their `customValidator`; the first wrong one gets the focus. */
export function Form({ onSubmit, onWrong, children, ...props }: FormProps) {
  const isBusy = useRef(false);
  // A sheet may close over a page that asks for nothing.
  useEffect(() => () => MyApp.removeMessage(lastProblem), []);
  function submit(event: FormEvent<HTMLFormElement>): void {
    event.preventDefault();
    if (isBusy.current) return;
    if (!isRight(event.currentTarget)) {
      onWrong?.();
      return;
    }
    // Whoever is refused goes on from there. A field would lose the focus, or open the keyboard as it gets it back.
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

/** Sends a form by something else than its submit button. A main button names the form besides, by `form`. */
export const submitForm = (id: string) => formOf(id).requestSubmit();

/**
 * Whether every field is right, for a button beside the main one, as "Save as draft". None of them is a submit button:
 * Enter in a field would press whichever comes first.
 */
export const isFormRight = (id: string) => isRight(formOf(id));

const formOf = (id: string) => document.getElementById(id) as HTMLFormElement;

/** A list without a label of its own, as the country before a phone number, belongs to the field beside it. */
const FIELDS = ':is(input, textarea, select[id]):enabled:not([inert] *)';

/** What sends a form: its submit button, or the one that names the form and calls `submitForm`. */
const MAIN = 'button:is([type=submit], [form]):enabled:not([inert] *)';

function focusMain(form: HTMLFormElement, options?: FocusOptions): void {
  const main = [...form.elements].find((one) => one.matches(MAIN)) as HTMLElement | undefined;
  if (main) main.focus(options);
  else MyApp.hideKeyboard();
}

/**
 * The "next" key leads to the next field, the last one's to the main button, and Enter turns a switch. By itself either
 * would submit the form, or break the line in a field that grows.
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

/** What was wrong with the form that has been checked last. */
let lastProblem = '';

function isRight(form: HTMLFormElement): boolean {
  const before = document.activeElement;
  MyApp.hideMessage();
  if (form.checkValidity()) {
    MyApp.hideKeyboard();
    return true;
  }
  // Among them those that stand outside it.
  const fields = [...form.elements] as HTMLInputElement[];
  const wrong = fields.find((field) => field.matches(':is(input, textarea, select):invalid'))!;
  wrong.focus({ preventScroll: true });
  wrong.scrollIntoView({ block: 'center' });
  // A field that gets the focus is read out with what is wrong.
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
