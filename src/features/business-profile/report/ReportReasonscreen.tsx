/*
 * Lets a member tick reasons, write a comment and send both as a report. `toggle` keeps the ticked
 * reasons within the limit, `submit` turns them into ids, and `send` picks the request by the kind
 * of thing reported. The form closes only after the back end has accepted the report.
 */
import { useState } from 'react';
import { ask } from '@/api/ask';
import { reportPost } from '@/api/posts';
import { type ReportData, reportEntityGroup, reportPostGroup } from '@/api/reports';
import { FormScreen } from '@/components/Form';
import { Checked, MultilineField } from '@/components/fields';
import { Parts } from '@/components/Parts';
import { Section } from '@/components/Section';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { act, MyApp } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { starred } from '@/core/starred';
import { useClose } from '@/navigation/hooks';
import styles from './ReportReasonscreen.module.css';

/**
 * The kind decides the request in `send`: a post has its own, "news" and "group" share one, and
 * "site" and "user" share another.
 */
export type ReportedType = 'site' | 'group' | 'post' | 'user' | 'news';

export interface Reported {
  type: ReportedType;
  entityId: string;
  assetTypeId: string;
}

/**
 * The hint above the reasons names this number in its text, so the two have to change together.
 */
const MOST_REASONS = 3;
const THANKS =
  "Thanks for letting us know. We'll use this information to improve our processes. Independent fact-checkers may review the content.";

/** Sends the report, by the request for its kind. Returns the message for the member. */
async function send({ type, entityId, assetTypeId }: Reported, reason_id: (string | number)[], comment: string) {
  // This request carries no `type`, and the member reads a fixed text of thanks instead of the
  // reply's message.
  if (type === 'post') {
    await ask(reportPost, { post_id: entityId, reason_id, comment, asset_type_id: assetTypeId });
    return label('app_str_report_thanks', THANKS);
  }
  const report = { comment, entity_id: entityId, reason_id, asset_type_id: assetTypeId };
  const isEntity = type === 'news' || type === 'group';
  const reply = await (isEntity
    ? ask(reportEntityGroup, { type, ...report })
    : ask(reportPostGroup, { type, ...report }));
  return textOf(reply.message);
}

/** Reports a business, a group, a post, a member or an article to the club, with up to three reasons and a comment. */
export function ReportReasonscreen({ reasons, ...reported }: Reported & { reasons: readonly ReportData[] }) {
  const close = useClose();
  const [ticked, setTicked] = useState<readonly ReportData[]>([]);
  const [comment, setComment] = useState('');
  // Only a written comment counts as unsaved; ticks alone don't.
  useUnsavedChanges(comment !== '');

  // Reasons are compared as objects, so `ticked` must hold the very ones from `reasons`. With
  // three ticked, a fourth is ignored, while a ticked one can still be removed. `aria-disabled`
  // merely announces this; the box still takes the click, and this function is what keeps the
  // limit.
  function toggle(reason: ReportData): void {
    if (ticked.includes(reason)) setTicked(ticked.filter((one) => one !== reason));
    else if (ticked.length < MOST_REASONS) setTicked([...ticked, reason]);
  }

  function submit(): unknown {
    // Filtering `reasons` sends the ids in the order shown, not in that of ticking: ticking the
    // third and then the first sends the first, then the third.
    const ids = reasons.filter((reason) => ticked.includes(reason)).map(({ id }) => id as string | number);
    return act(async () => {
      const message = await send(reported, ids, comment);
      // Reached only if `send` succeeded. After a failure the form stays open with its ticks and
      // comment.
      close();
      MyApp.showSuccess(message);
    });
  }

  return (
    <FormScreen
      title={label('app_str_report', 'Report')}
      submitText={label('app_str_submit', 'Submit')}
      onSubmit={submit}
    >
      <fieldset className={styles.reasons}>
        <legend>
          {label('app_str_select_reason', 'Select a reason')}
          <small>{label('app_str_maximum_reason', 'You can select up to 3 reasons')}</small>
        </legend>
        <Checked
          className={styles.rows}
          problem={ticked.length === 0 && label('app_str_select_reason', 'Select a reason')}
        >
          <Parts items={reasons}>
            {(shown) =>
              shown.map((reason) => (
                <label key={textOf(reason.id)}>
                  <input
                    type="checkbox"
                    checked={ticked.includes(reason)}
                    aria-disabled={ticked.length === MOST_REASONS && !ticked.includes(reason)}
                    onChange={() => toggle(reason)}
                  />
                  {textOf(reason.reason)}
                </label>
              ))
            }
          </Parts>
        </Checked>
      </fieldset>
      <Section className={styles.comment} title={starred(label('app_str_comment') || 'Comment')}>
        <MultilineField
          hint={label('app_str_leave_comment', 'Leave a comment')}
          value={comment}
          onChange={setComment}
          customValidator={(text) => text === '' && label('app_str_leave_comment', 'Leave a comment')}
        />
      </Section>
    </FormScreen>
  );
}
