/*
 * Keeps what the member types outside the component, so that it outlives the screen. The fields
 * write to `draft` and `typedEmail` at each change and are drawn from them again. Sending clears
 * both only after the request has succeeded, then returns to the first page of the stack.
 */
import { ask } from '@/api/ask';
import { contactUs } from '@/api/profile';
import { Fields, FormScreen } from '@/components/Form';
import { SocialTextFormField } from '@/components/fields';
import { useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { starred } from '@/core/starred';
import { Validations } from '@/core/Validations';
import { rootStack } from '@/navigation/PageStack';
import styles from './ContactUsScreen.module.css';

/**
 * The message that was typed but not sent, and the address for the answer. Both are there again at the next opening.
 */
const draft = memberValue('');
/**
 * `null` means that the field hasn't been touched, and the stored address is shown. An empty text
 * means that the member cleared it.
 */
const typedEmail = memberValue<string | null>(null);

/** The form to write to the club's office. */
export function ContactUsScreen() {
  const stored = useLoad(null, async () => textOf((await Pref.getUserData()).email));
  // `??` passes over `null` and `undefined` only, so a cleared field stays empty instead of
  // filling up with the stored address again. Until that address is loaded, an untouched field is
  // empty.
  const email = useObservable(typedEmail) ?? stored.data ?? '';
  const description = useObservable(draft);

  const send = () =>
    act(async () => {
      // If this throws, none of the lines below run, and the typed message remains for another
      // attempt. The address goes out trimmed, as the validator checks it, but the description
      // goes out as typed.
      await ask(contactUs, { email: email.trim(), description, phone: '' });
      const thanks = label('app_str_contact_us_done', 'Thank you for contacting us! We will be in touch soon.');
      MyApp.showSuccess(thanks, 'toast');
      draft.set('');
      // Back to `null`, not to an empty text, so that the next opening offers the stored address.
      typedEmail.set(null);
      rootStack.toFirst();
    });

  return (
    <FormScreen
      title={label('app_str_contact_us', 'Contact us')}
      submitText={label('app_str_submit', 'Submit').toUpperCase()}
      onSubmit={send}
    >
      <Fields className={styles.form}>
        <p>{label('app_str_contact_us_instruction', 'Write to the club. Every message is read.')}</p>
        <div className={styles.card}>
          <SocialTextFormField
            labelText={starred(label('app_str_email_address_hint', 'E-mail address'))}
            value={email}
            onChange={(text) => typedEmail.set(text)}
            inputMode="email"
            autoComplete="email"
            enterKeyHint="next"
            maxLength={254}
            customValidator={(address) =>
              !Validations.emailValidation(address.trim()) &&
              label('app_str_invalid_email_address', 'Invalid email address')
            }
          />
        </div>
        <div className={styles.card}>
          <SocialTextFormField
            labelText={starred(label('app_str_description', 'Description'))}
            value={description}
            onChange={(text) => draft.set(text)}
            autoCapitalize="sentences"
            minLines={3}
            maxLines={20}
            customValidator={(text) =>
              text.trim() === '' && label('app_str_empty_description', 'Description cannot be empty')
            }
          />
        </div>
      </Fields>
    </FormScreen>
  );
}
