/*
 * Lets the member type a web address, checks it, and hands it to `onChange` without surrounding
 * spaces before the sheet closes. The typed text stays in the sheet until then, so leaving it
 * changes nothing in the draft.
 */
import { useId, useState } from 'react';
import { Form, submitForm } from '@/components/Form';
import { TextBorderFields } from '@/components/fields';
import { SocialButton } from '@/components/SocialButton';
import { Sheet } from '@/components/sheets';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { linkProblem } from '@/core/linkProblem';
import { useClose } from '@/navigation/hooks';
import styles from './ExternalLinkSheet.module.css';

const LONGEST = 300;

interface ExternalLinkSheetProps {
  link: string;
  onChange: (link: string) => void;
}

/** Asks for the web address of a post. An empty one removes it. */
export function ExternalLinkSheet({ link, onChange }: ExternalLinkSheetProps) {
  const close = useClose();
  const id = useId();
  const [text, setText] = useState(link);
  useUnsavedChanges(text !== link);
  const title = label('app_str_external_link', 'External Link');

  // Returns the message to show, or false if the text can be submitted.
  function problemOf(typed: string): string | false {
    const address = typed.trim();
    // Empty text is a problem only if there was no link before. With one, it passes, and `submit`
    // then hands on '' to remove it.
    if (address === '') return link === '' && label('app_str_empty_external_link', 'Please enter external links');
    const wrong = label('app_str_empty_invalid_external_link', 'Please enter valid external links');
    const tooLong = label('app_str_long_external_link', 'A link can have up to 300 characters.');
    // The form of the address is checked first, then its length without outer spaces: 300
    // characters pass, 301 don't.
    return linkProblem(address, wrong) ?? (address.length > LONGEST && tooLong);
  }
  function submit(): void {
    onChange(text.trim());
    close();
  }

  return (
    <Sheet isTitled label={title}>
      <Form id={id} className={styles.form} onSubmit={submit}>
        <TextBorderFields
          autoFocus
          hint={title}
          value={text}
          onChange={setText}
          // Lets longer addresses in, which are then refused. Cut off, they would lead elsewhere.
          maxLength={10 * LONGEST}
          inputMode="url"
          enterKeyHint="done"
          onSubmitted={() => submitForm(id)}
          customValidator={problemOf}
        />
        <SocialButton type="submit" text={label('app_str_submit', 'Submit')} />
      </Form>
    </Sheet>
  );
}
