import { useState } from 'react';
import { deleteAccount } from '@/api/accounts';
import { ask } from '@/api/ask';
import { Form } from '@/components/Form';
import { Checked, optionsOf, RadioGroup, TextBorderFields } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { Sheet } from '@/components/sheets';
import { TextButton } from '@/components/TextButton';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { openOrTell } from '@/core/openOrTell';
import { hasAskedToLeave, leaveDeletedAccount } from '@/features/authentication/shared';
import { useClose } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { lightHaptic } from '@/platform/device';
import { openOutside } from '@/platform/links';
import styles from './AccountDeleteDialog.module.css';

const OTHER = 'Others';

/** The reasons to choose from. They are in English for everybody, since the club's office reads them. */
const reasons = () => [
  'I have a privacy concern.',
  `I don't understand how to use ${globals.app_name}.`,
  `I don't find ${globals.app_name} useful.`,
  `I have another ${globals.app_name} account.`,
  OTHER,
];

const sheetTitle = () =>
  `${label('app_str_deleting_account_from', 'Deleting your Account from')} ${label('app_str_appname', globals.app_name)}`;

/** Scrolls the field with the focus to the middle, so that the message below it is in view. */
const showMessage = () => setTimeout(() => document.activeElement?.scrollIntoView({ block: 'center' }));

/** Asks why the member wants to leave. */
export function AccountDeleteDialog() {
  const close = useClose();
  const [chosen, setChosen] = useState('');
  const [reason, setReason] = useState('');
  // Only a typed reason is worth a question: one of the list is quickly chosen again.
  useUnsavedChanges(reason !== '' && reason !== chosen);
  function choose(value: string): void {
    void lightHaptic();
    setChosen(value);
    setReason(value === OTHER ? '' : value);
  }
  function goOn(): void {
    close();
    showSheet(<ConfirmDeleteAccount reason={reason} />);
  }
  const hint = label('app_str_delete_reason', 'Please enter reason');
  return (
    <Sheet label={sheetTitle()}>
      <Form className={styles.form} onSubmit={goOn} onWrong={showMessage}>
        <h2>{sheetTitle()}</h2>
        <RadioGroup
          labelText={label(
            'app_str_delete_account_desc',
            `Yes, there is a provision to delete your account from the ${globals.app_name}. So if you want to delete your account Click on this delete button. Keep in mind that When someone deletes his/her account on ${globals.app_name}, they won't be able to retrieve the content posted or information that has been shared earlier on Application. All message notifications, history, and other details will also be deleted.`,
          )}
          options={optionsOf(reasons())}
          value={chosen}
          onChange={choose}
        />
        <TextBorderFields
          hint={hint}
          maxLength={100}
          value={reason}
          onChange={setReason}
          customValidator={(text) => text.trim() === '' && hint}
        />
        <RequestButton />
      </Form>
    </Sheet>
  );
}

/** Asks the member to accept the terms, and then deletes the account. */
function ConfirmDeleteAccount({ reason }: { reason: string }) {
  const [isAccepted, setAccepted] = useState(false);
  const remove = () =>
    act(async () => {
      hasAskedToLeave.set(true);
      const { message } = await ask(deleteAccount, { delete_reason: reason });
      await leaveDeletedAccount(message);
    });
  return (
    <Sheet label={sheetTitle()}>
      <Form className={styles.form} onSubmit={remove}>
        <h2>{sheetTitle()}</h2>
        <Checked isRequired problem={!isAccepted && label('app_str_accept_terms', 'Please accept terms & Condition')}>
          <label className={styles.terms}>
            <input type="checkbox" checked={isAccepted} onChange={({ target }) => setAccepted(target.checked)} />
            {label(
              'app_str_delete_acc_terms_string',
              'By delete account, you are agreeing with our Terms & Conditions.',
            )}
          </label>
          <TextButton className={styles.read} onClick={() => openOrTell(openOutside(globals.term_condition_url))}>
            {label('app_str_terms_and_condition', 'Terms & Conditions')}
          </TextButton>
        </Checked>
        <RequestButton />
      </Form>
    </Sheet>
  );
}

/** The button to go on, which stays in view below a long text. */
const RequestButton = () => (
  <div className={styles.button}>
    <SocialButton
      deletes
      type="submit"
      topMargin={0}
      text={label('app_str_account_delete_request', 'Request delete account')}
    />
  </div>
);
