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
  /** Where the link leads now. Empty for a new link. */
  address: string;
  /** Gets the new address. An empty one removes the link. */
  onSave: (address: string) => void;
}

/** Adds "https://" to an address that was typed without it. */
const whole = (address: string) => (/^(https?|mailto|tel):/i.test(address) ? address : `https://${address}`);

const problem = (address: string) =>
  address.trim() !== '' && !/^(mailto|tel):./i.test(address) && Validations.validateURL.problem(whole(address.trim()));

/** A dialog that asks where a link leads. */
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
