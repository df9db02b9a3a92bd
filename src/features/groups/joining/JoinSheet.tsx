import { Lock, Paperclip, Type } from 'lucide-react';
import { useState } from 'react';
import { ask } from '@/api/ask';
import { joinOrLeaveSiteWithCode, joinOrLeaveSiteWithCodeDocument } from '@/api/groups';
import { CloseButton } from '@/components/CloseButton';
import { Form } from '@/components/Form';
import { Checked, SocialTextFormField } from '@/components/fields';
import { FilePick } from '@/components/picking/FilePick';
import { SocialButton } from '@/components/SocialButton';
import { Sheet } from '@/components/sheets';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { useClose } from '@/navigation/hooks';
import styles from './JoinSheet.module.css';
import type { Joinable } from './useJoining';

interface JoinSheetProps {
  group: Joinable;
  /** Runs the request and tells whether it went well. */
  send: (request: () => Promise<unknown>) => Promise<boolean>;
}

/** Asks for what a group wants to know of those who join. Stays open until the group has accepted that. */
export function JoinSheet({ group, send }: JoinSheetProps) {
  const close = useClose<boolean>();
  const [code, setCode] = useState('');
  const [answer, setAnswer] = useState('');
  const [user_document, setDocument] = useState<File | null>(null);
  useUnsavedChanges(code !== '' || answer !== '' || user_document !== null);
  const { is_security_code, is_user_document_required, dynamic_field_label } = group;

  async function submit(): Promise<void> {
    const filledIn = { site_id: group.id, security_code: code, dynamic_field_value: answer };
    const isSent = await send(async () => {
      const { message } = user_document
        ? await ask(joinOrLeaveSiteWithCodeDocument, { ...filledIn, user_document })
        : await ask(joinOrLeaveSiteWithCode, filledIn);
      MyApp.showSuccess(message);
    });
    if (isSent) close(true);
  }

  const enterCode = label('app_str_enter_code', 'Please enter code');
  return (
    <Sheet label={label('app_str_join_group', 'Join Group')}>
      <Form className={styles.form} onSubmit={submit}>
        <CloseButton />
        {is_security_code && (
          <>
            <h2>{label('app_str_security_code', 'Security Code')}</h2>
            <SocialTextFormField
              autoFocus
              icon={<Lock size={22} />}
              labelText={enterCode}
              value={code}
              onChange={setCode}
              enterKeyHint={dynamic_field_label === '' ? 'done' : 'next'}
              customValidator={(typed) => typed === '' && enterCode}
            />
          </>
        )}
        {dynamic_field_label !== '' && (
          <SocialTextFormField
            autoFocus={!is_security_code}
            icon={<Type size={22} />}
            labelText={dynamic_field_label}
            value={answer}
            onChange={setAnswer}
          />
        )}
        {is_user_document_required && <DocumentField file={user_document} onFile={setDocument} />}
        <SocialButton type="submit" topMargin={24} text={label('app_str_submit', 'Submit')} />
      </Form>
    </Sheet>
  );
}

/** Looks like a field of the form; a tap anywhere on it opens the files. */
function DocumentField({ file, onFile }: { file: File | null; onFile: (file: File) => void }) {
  const title = label('app_str_upload_document', 'Upload document');
  const hint = label('app_str_click_to_upload_image', 'Click here to upload');
  return (
    <>
      <h2>{title}</h2>
      <p className={styles.what}>
        {label('app_str_request_document_desc', 'Please upload your ID proof for verification.')}
      </p>
      <Checked problem={!file && title}>
        <div className={styles.document}>
          <div inert>
            <SocialTextFormField icon={<Paperclip size={22} />} labelText={hint} value={file?.name ?? ''} />
          </div>
          <button
            type="button"
            aria-label={file ? `${title}: ${file.name}` : hint}
            onClick={() => new FilePick((_, picked) => onFile(picked)).pickCustomDocument()}
          />
        </div>
      </Checked>
    </>
  );
}
