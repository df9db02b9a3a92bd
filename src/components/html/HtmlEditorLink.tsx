import { useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import { DialogCard } from '../dialogs/DialogCard';
import { Form } from '../Form';
import { ProfileTextField } from '../fields';
import { SocialButton } from '../SocialButton';
import { useUnsavedChanges } from '../useUnsavedChanges';

interface HtmlEditorLinkProps {
  /** Of the link that is there already; empty for none. */
  address: string;
  /** Gets the new address; an empty one takes the link away. */
  onSave: (address: string) => void;
}

/** As people write addresses, they lack the scheme. */
const whole = (address: string) => (/^(https?|mailto|tel):/i.test(address) ? address : `https://${address}`);

const problem = (address: string) =>
  address.trim() !== '' && !/^(mailto|tel):./i.test(address) && Validations.validateURL.problem(whole(address.trim()));

/** Asks where a link leads. */
export function HtmlEditorLink({ address, onSave }: HtmlEditorLinkProps) {
  const [text, setText] = useState(address);
  const close = useClose();
  useUnsavedChanges(text !== address);
  const save = () => {
    close();
    onSave(text.trim() && whole(text.trim()));
  };
  return (
    <DialogCard title={label('app_str_editor_link', 'Link')}>
      <Form onSubmit={save}>
        <ProfileTextField
          autoFocus
          hint="https://"
          value={text}
          onChange={setText}
          maxLength={2000}
          inputMode="url"
          enterKeyHint="done"
          customValidator={problem}
        />
        <SocialButton type="submit" text={label('app_str_save', 'Save')} />
      </Form>
    </DialogCard>
  );
}
