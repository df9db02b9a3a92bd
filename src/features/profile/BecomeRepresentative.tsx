import { ask } from '@/api/ask';
import { addAgentRequest } from '@/api/profile';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { Form } from '@/components/Form';
import { MultilineField } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { useClose } from '@/navigation/hooks';

/** The text that was typed but not sent. It is there again at the next opening. */
const draft = memberValue('');

/** Asks the club to make the member one of its representatives. */
export function BecomeRepresentative() {
  const close = useClose();
  const text = useObservable(draft);

  const submit = () =>
    act(async () => {
      await ask(addAgentRequest, { comment: text });
      MyApp.showSuccess(
        label('app_str_representative_sent', 'Representative request has been sent successfully'),
        'toast',
      );
      draft.set('');
      close();
    });

  return (
    <DialogCard title={label('app_str_become_agent_popup_title', 'Become a representative')}>
      <Form onSubmit={submit}>
        <MultilineField
          autoFocus
          hint={label('app_str_write_something', 'Write something')}
          value={text}
          onChange={(typed) => draft.set(typed)}
          customValidator={(typed) =>
            typed.trim() === '' && label('app_str_enter_description', 'Please enter description')
          }
        />
        <SocialButton type="submit" text={label('app_str_submit', 'Submit')} />
      </Form>
    </DialogCard>
  );
}
