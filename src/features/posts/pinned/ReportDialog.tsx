import { useState } from 'react';
import { ask } from '@/api/ask';
import { reportPost } from '@/api/posts';
import type { ReportData } from '@/api/reports';
import { DialogCard } from '@/components/dialogs/DialogCard';
import { Form } from '@/components/Form';
import { MultilineField, RadioGroup } from '@/components/fields';
import { TextButton } from '@/components/TextButton';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { starred } from '@/core/starred';
import { useClose } from '@/navigation/hooks';
import styles from './ReportDialog.module.css';

/** Reports a post to the club, with a reason and the member's own words. */
export function ReportDialog({ postId, reasons }: { postId: string; reasons: readonly ReportData[] }) {
  const close = useClose();
  const [id, setId] = useState('');
  const [comment, setComment] = useState('');
  useUnsavedChanges(comment !== '');
  const reason = reasons.find((one) => textOf(one.id) === id);

  const send = () =>
    act(async () => {
      const asset_type_id = textOf(reason!.asset_type_id);
      await ask(reportPost, { post_id: postId, reason_id: [reason!.id as string | number], comment, asset_type_id });
      close();
      MyApp.showSuccess(
        label(
          'app_str_report_thanks',
          "Thanks for letting us know. We'll use this information to improve our processes. Independent fact-checkers may review the content.",
        ),
      );
    });

  return (
    <DialogCard title={label('app_str_report_post', 'Report Post')}>
      <Form onSubmit={send}>
        <RadioGroup
          labelText={label('app_str_select_reason', 'Select a reason')}
          options={reasons.map((one) => ({ value: textOf(one.id), text: textOf(one.reason) }))}
          value={id}
          onChange={setId}
        />
        {reason && (
          <div className={styles.words}>
            <MultilineField
              hint={starred(label('app_str_report_reason', 'Report Reason'))}
              value={comment}
              onChange={setComment}
              customValidator={(text) =>
                text.trim() === '' && label('app_str_enter_report_reason', 'Please enter report reason')
              }
            />
          </div>
        )}
        <div className={styles.answers}>
          <TextButton onClick={() => close()}>
            {label('app_str_dialog_logout_negative_button_label', 'Cancel')}
          </TextButton>
          {reason && <TextButton type="submit">{label('app_str_report', 'Report')}</TextButton>}
        </div>
      </Form>
    </DialogCard>
  );
}
