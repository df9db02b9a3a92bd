/*
 * Shows a finished quote picture, takes a caption for it, and sends both out by one of two ways.
 * Sharing hands them to shareQuote with the template's details and leaves the page open. Posting
 * first settles whether the picture goes into the template's group or to everybody, then opens the
 * matching post page with a callback that closes this one. The caption lives here alone, so
 * leaving asks first while it differs from the one last shared.
 */
import { useState } from 'react';
import { ask, Refused } from '@/api/ask';
import { getSite } from '@/api/groups';
import { Fields } from '@/components/Form';
import { TextBorderFields } from '@/components/fields';
import { usePictureAddress } from '@/components/pictures/usePictureAddress';
import { Screen } from '@/components/Screen';
import { ShareBar } from '@/components/ShareBar';
import { SocialButton } from '@/components/SocialButton';
import { useUnsavedChanges } from '@/components/useUnsavedChanges';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act, fetchOrTell } from '@/core/MyApp';
import { isHeldBack } from '@/features/dashboard/shared';
import { newPostPage } from '@/features/links/shared';
import { AddNewPostPage } from '@/features/posts';
import { useClose } from '@/navigation/hooks';
import { rootStack } from '@/navigation/PageStack';
import { showPage } from '@/navigation/RouteGenerator';
import styles from './PreviewQuote.module.css';
import { type SharedTemplate, shareQuote } from './shareQuote';

interface PreviewQuoteProps extends SharedTemplate {
  picture: File;
  /**
   * Matters for posts into a group only, where it is handed on as isActive.
   */
  isPostModerate: boolean;
}

/** Whether the member belongs to a group. False if it is gone. */
async function belongsTo(id: string): Promise<boolean> {
  try {
    const { is_joined_user, created_by } = (await ask(getSite, { id })).data;
    // Whoever created the group counts as belonging to it, even without having joined.
    return Boolean(is_joined_user) || created_by.id === globals.userID;
  } catch (failure) {
    // A refusal is an answer: the group can't be posted into, so the picture is offered to
    // everybody instead. Other failures, such as a lost connection, say nothing about membership
    // and must go on to the caller.
    if (failure instanceof Refused) return false;
    throw failure;
  }
}

/** The finished picture, to be shared or posted with a few words. Closes with "posted" once that is done. */
export function PreviewQuote({ picture, isPostModerate, ...template }: PreviewQuoteProps) {
  const close = useClose<'posted'>();
  const [caption, setCaption] = useState('');
  const [shared, setShared] = useState('');
  // Both start empty, so an untouched page closes without a question. After "For you" is shared, a
  // change to "For you all" makes leaving ask again.
  useUnsavedChanges(caption !== shared);
  const { groupId } = template;

  async function post(): Promise<void> {
    if (isHeldBack('post')) return;
    const callback = () => close('posted');
    // A friend's link may lead to a template that they have used in their own group.
    const isForGroup = groupId !== 0 && (await fetchOrTell(() => belongsTo(String(groupId))));
    // There are three outcomes: true for the group, false for everybody, and null if the question
    // couldn't be answered. Without this line null would pass for false, and a picture meant for a
    // group would be offered to everybody. With groupId 0 nothing is asked at all.
    if (isForGroup === null) return;
    if (!isForGroup) {
      newPostPage(rootStack, true, 'image', caption, [picture], callback);
      return;
    }
    showPage(
      <AddNewPostPage
        isFromGrouping
        isFromQuote
        contentType="image"
        contents={caption}
        files={[picture]}
        post_id={groupId}
        isActive={isPostModerate}
        callback={callback}
      />,
    );
  }

  async function share(): Promise<void> {
    // Only a share that went through marks the caption as dealt with. It is the caption from the
    // moment of the tap, so words typed since then still count as unsaved.
    if (await act(() => shareQuote(picture, caption, template), { backCancels: true })) setShared(caption);
  }

  return (
    <Screen title={label('app_str_preview_quote', 'Preview Quote')}>
      <img
        className={styles.picture}
        src={usePictureAddress(picture) || undefined}
        alt={label('app_str_quote', 'Quote')}
      />
      <Fields>
        <TextBorderFields
          hint={label('app_str_add_your_share_contents', 'Add Your Share Contents')}
          value={caption}
          onChange={setCaption}
        />
        <SocialButton topMargin={0} text={label('share_as_post', 'Share as Post').toUpperCase()} onClick={post} />
        <section className={styles.share}>
          <h2>{label('app_str_share_app', 'Share')}</h2>
          <ShareBar onShare={share} />
        </section>
      </Fields>
    </Screen>
  );
}
