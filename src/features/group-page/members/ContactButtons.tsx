import { Mail, MessageSquare } from 'lucide-react';
import { ask } from '@/api/ask';
import { type SiteMember, sendMessage } from '@/api/groupPage';
import type { Site } from '@/api/groups';
import { DialogWithTextfield } from '@/components/dialogs/DialogWithTextfield';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { LetterTypeListScreen } from '@/features/letters';
import { useOpenPage } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';

/** Messages that were typed, but not sent, by the member's id. */
export type Drafts = Map<string, string>;

interface ContactButtonsProps {
  person: SiteMember;
  group: Site;
  drafts: Drafts;
  hasLetter?: boolean;
}

/** The button to write a member a letter, on one of the group's templates. */
export function LetterButton({ person: { id, name }, group }: Pick<ContactButtonsProps, 'person' | 'group'>) {
  const openPage = useOpenPage();
  const write = () =>
    openPage(<LetterTypeListScreen siteId={group.id} memberId={id} groupName={group.name} memberName={name} />);
  return (
    <IconButton name={label('app_str_letter_to', 'Letter: {name}').replace('{name}', () => name)} onClick={write}>
      <Mail size={20} />
    </IconButton>
  );
}

/** The buttons to write to a member: a letter on one of the group's templates, or a short message. */
export function ContactButtons({ person, group, drafts, hasLetter = true }: ContactButtonsProps) {
  return (
    <>
      {hasLetter && <LetterButton person={person} group={group} />}
      <IconButton
        name={label('app_str_message_to', 'Message: {name}').replace('{name}', () => person.name)}
        onClick={() => writeMessage(person, drafts)}
      >
        <MessageSquare size={20} />
      </IconButton>
    </>
  );
}

function writeMessage({ id, name }: SiteMember, drafts: Drafts): void {
  const send = (message: string) =>
    act(async () => {
      await ask(sendMessage, { message, user_id: id });
      drafts.delete(id);
      close();
      MyApp.showSuccess(label('app_str_message_sent', 'Your message has been sent successfully'));
    });
  const close = showDialog(
    <DialogWithTextfield
      title={`${label('app_str_send_enquiry_popup_title', 'Send enquiry message to')} ${name}`}
      fieldLabel={label('app_str_leave_message', 'Please leave Message..')}
      buttonLabel={label('app_str_submit', 'Submit')}
      initialText={drafts.get(id)}
      onChange={(text) => drafts.set(id, text)}
      customValidator={(text) => text.trim() === '' && label('app_str_empty_message', 'Please enter your message')}
      onSubmit={send}
    />,
  );
}
