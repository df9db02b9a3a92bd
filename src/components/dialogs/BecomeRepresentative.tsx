import { API } from '@/api/API';
import { succeeded } from '@/api/operation';
import { addAgentRequest } from '@/api/profile';
import { failureText } from '@/api/transport';
import { label } from '@/core/LanguageLabels';
import { MyApp, withLoading } from '@/core/MyApp';
import { memberValue } from '@/core/memberValue';
import { useObservable } from '@/core/observable';
import { textOf } from '@/core/record';
import { useClose } from '@/navigation/hooks';
import { MultilineField } from '../fields';
import { SocialButton } from '../SocialButton';
import { DialogCard } from './DialogCard';

/** What was typed and not sent shows again the next time. */
const draft = memberValue('');

/** Asks the club to make the member one of its representatives. */
export function BecomeRepresentative() {
  const close = useClose();
  const text = useObservable(draft);

  async function submit(): Promise<void> {
    if (text.trim() === '') {
      MyApp.showToast(label('app_str_enter_description', 'Please enter description'));
      return;
    }
    try {
      const reply = await withLoading(API.send(addAgentRequest, { comment: text }));
      if (!succeeded(reply)) {
        MyApp.showSnackBar(textOf(reply.message));
        return;
      }
      MyApp.showToast(label('app_str_representative_sent', 'Representative request has been sent successfully'));
      draft.set('');
      close();
    } catch (error) {
      MyApp.showSnackBar(failureText(error));
    }
  }

  return (
    <DialogCard title={label('app_str_become_agent_popup_title', 'Become a representative')}>
      <MultilineField
        autoFocus
        hint={label('app_str_write_something', 'Write something')}
        value={text}
        onChange={(typed) => draft.set(typed)}
      />
      <SocialButton text={label('app_str_submit', 'Submit')} onClick={submit} />
    </DialogCard>
  );
}
