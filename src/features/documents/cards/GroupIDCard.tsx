import { Download, Share2, Upload } from 'lucide-react';
import { useRef } from 'react';
import { ask } from '@/api/ask';
import { getGroupUserIdCard } from '@/api/documents';
import { capture } from '@/components/codes/capture';
import { saveToPhotos } from '@/components/codes/saveToPhotos';
import { askFirst } from '@/components/dialogs/askFirst';
import { IconButton } from '@/components/IconButton';
import { LoadedPage } from '@/components/LoadedPage';
import { LoadBusinessListing } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { isRefused } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { forThisMember } from '@/core/memberValue';
import { ShareData } from '@/core/ShareData';
import { loadOwnProfile } from '@/features/dashboard/shared';
import styles from './GroupIDCard.module.css';
import { IdCard } from './IdCard';
import { chooseTemplate, templateOf, useWithTemplate } from './templates';

interface GroupIDCardProps {
  siteId: string;
  /** Whether the member may put another picture behind the group's cards. */
  isAdmin: boolean;
  isTab?: boolean;
}

async function loadCard(site_id: string) {
  const [{ data }, template, profile] = await forThisMember(
    Promise.all([
      ask(getGroupUserIdCard, { site_id }),
      // Without the group's own picture, the card has the app's.
      templateOf(site_id, 'groupIdTemplate').catch(() => ''),
      // The card is saved and shared, so a blood group that another phone has changed must not stand on it.
      loadOwnProfile(),
    ]),
  );
  return { card: data, template, member: profile.data };
}
export type LoadedCard = Awaited<ReturnType<typeof loadCard>>;

/** The member's own card of a group, to show, to keep and to share. */
export function GroupIDCard({ siteId, isAdmin, isTab = false }: GroupIDCardProps) {
  const view = useRef<HTMLDivElement>(null);
  const [page, renew] = useWithTemplate(siteId, () => loadCard(siteId));

  const chooseForAll = () =>
    chooseTemplate({
      groupId: siteId,
      kind: 'groupIdTemplate',
      name: `ID_CARD_TEMPLATE_${siteId}.jpg`,
      onUploaded: renew,
    });
  /** Asks first: the button stands above the creator's own card, but changes the cards of all members. */
  function changeTemplate(): void {
    const question =
      'Your picture will stand behind the ID cards of all members of this group. You can replace it later, but not take it away.';
    askFirst(
      label('app_str_ask_card_template', question),
      label('app_str_choose_picture', 'Choose a picture'),
      chooseForAll,
    );
  }
  const share = () => act(async () => ShareData.share({ files: [await capture(view.current!, 'myidcard')] }));

  const actions = page.data && !isRefused(page) && (
    <>
      {isAdmin && (
        <IconButton name={label('app_str_upload_short', 'Upload')} onClick={changeTemplate}>
          <Upload size={20} />
        </IconButton>
      )}
      <IconButton
        name={label('app_str_save', 'Save')}
        onClick={() => saveToPhotos(view.current!, 'imageSavedByQelvar')}
      >
        <Download size={20} />
      </IconButton>
      <IconButton name={label('app_str_share_app', 'Share')} onClick={share}>
        <Share2 size={20} />
      </IconButton>
    </>
  );
  const content = (
    <LoadedPage mayBeGone page={page} placeholder={<LoadBusinessListing />}>
      {(loaded) => <IdCard ref={view} {...loaded} />}
    </LoadedPage>
  );
  if (!isTab) {
    return (
      <Screen title={label('app_str_member_id_card', 'Member ID Card')} actions={actions}>
        {content}
      </Screen>
    );
  }
  return (
    <>
      <div className={styles.actions}>{actions}</div>
      {content}
    </>
  );
}
