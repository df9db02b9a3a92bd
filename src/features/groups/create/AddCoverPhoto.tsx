import { useState } from 'react';
import { ask, Refused } from '@/api/ask';
import { createOrUpdateSite, createSite, getSite } from '@/api/groups';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { Fields, Form } from '@/components/Form';
import { Checked } from '@/components/fields';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { TextButton } from '@/components/TextButton';
import type { useSendOnce } from '@/components/useSendOnce';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { textOf } from '@/core/record';
import { Validations } from '@/core/Validations';
import { useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { openOutside } from '@/platform/links';
import { type GroupSettings, settingsToSend } from '../settings/groupSettings';
import { CoverFields, LogoField } from '../settings/PictureFields';
import { draftOf, siteToSend } from '../settings/siteDraft';
import { myGroupsRefresh } from '../shared';
import styles from './AddCoverPhoto.module.css';

export interface LastEntries {
  covers: readonly File[];
  logo: File | null;
  termsAccepted: boolean;
}

interface AddCoverPhotoProps {
  group: GroupSettings;
  /** What was entered when this page was last open. */
  entered: LastEntries;
  /** Called after every change. Members who go back to change the group's name then find their entries again. */
  onEnter: (changed: Partial<LastEntries>) => void;
  sendOnce: ReturnType<typeof useSendOnce>;
}

/** The second page of creating a group: its pictures. Closes with "done" once the club has the group. */
export function AddCoverPhoto({ group, entered, onEnter, sendOnce }: AddCoverPhotoProps) {
  const close = useClose<'done'>();
  const [{ covers, logo, termsAccepted }, setEntries] = useState(entered);
  function change(changed: Partial<LastEntries>): void {
    setEntries((before) => ({ ...before, ...changed }));
    onEnter(changed);
  }

  function tell(title: string, message: string, onRead?: () => void): void {
    const finish = showDialog(
      <AlertDialog title={title} actions={[{ text: label('app_str_ok', 'OK'), run: () => finish() }]}>
        {message}
      </AlertDialog>,
      { dismissible: false, callback: onRead },
    );
  }

  /** Makes the group, or changes the one with this id, which an earlier try has made. */
  async function send(id: string): Promise<void> {
    const pictures = { logo: logo!, images: covers };
    if (id === '') {
      await ask(createSite, { ...settingsToSend(group), ...pictures });
      return;
    }
    const now = (await ask(getSite, { id })).data;
    const delete_image_ids = now.images.map((image) => image.id);
    await ask(createOrUpdateSite, { ...siteToSend(id, { ...draftOf(now), ...group }), ...pictures, delete_image_ids });
  }

  const create = () =>
    act(async () => {
      try {
        await sendOnce(group.groupName, send);
      } catch (failure) {
        if (!(failure instanceof Refused) || textOf(failure.reply.status) !== '0') throw failure;
        // Mostly the member can have no more groups. The entries stay, as they may leave another group first.
        const limit = label('app_str_group_limit', 'You have exceeded the maximum limit for group create');
        return tell('', failure.message || limit);
      }
      myGroupsRefresh.raise();
      tell(
        label('app_str_send_group_under_review', 'Group is under review...'),
        label('app_str_group_review', 'You can see details once this group is approved.'),
        () => close('done'),
      );
    });

  const createText = label('app_str_create_group', 'Create Group');
  return (
    <Form className={styles.page} onSubmit={create}>
      <Screen
        title={createText}
        footer={
          <>
            <Checked
              isRequired
              problem={Validations.validateTermsCondition.problem(termsAccepted)}
              className={styles.terms}
            >
              <label>
                <input
                  type="checkbox"
                  checked={termsAccepted}
                  onChange={({ target }) => change({ termsAccepted: target.checked })}
                />
                {label('app_str_i_agree_to', 'I agree to the')}
              </label>
              <TextButton onClick={() => openOutside(globals.term_condition_url)}>
                {label('app_str_terms_and_condition', 'Terms & Conditions')}
              </TextButton>
            </Checked>
            <SocialButton type="submit" text={createText} />
          </>
        }
      >
        <Fields>
          <CoverFields value={covers} onChange={(changed) => change({ covers: changed })} />
          <LogoField value={logo ?? ''} onChange={(changed) => change({ logo: changed })} />
        </Fields>
      </Screen>
    </Form>
  );
}
