import { ClipboardList, Plus, Share2 } from 'lucide-react';
import { ButtonWriteQuoteTop } from '@/components/rows/ButtonWriteQuoteTop';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { ShareData } from '@/core/ShareData';
import { FreeBusinessListingScreen } from '@/features/business-management';
import { isCommunityPerson } from '@/features/dashboard/shared';
import { WriteQuote } from '@/features/quotes';
import { useOpenPage } from '@/navigation/hooks';
import { showPage } from '@/navigation/RouteGenerator';
import { CreatePost, type CreatePostProps } from './CreatePost';
import { CustomTopButtons } from './CustomTopButtons';
import { InstructionBanner } from './InstructionBanner';
import styles from './TopShareButton.module.css';
import { VerificationRow } from './VerificationRow';

/** What stands above a list of posts, beginning with the button to write one. */
export function TopShareButton({ group, onPosted }: CreatePostProps) {
  const openPage = useOpenPage();
  const createBanner = () => openPage(<WriteQuote openingSource="postPage" isPostModerate />);
  return (
    <div className={styles.header}>
      <CreatePost group={group} onPosted={onPosted} />
      {!group && <Shortcuts />}
      <VerificationRow />
      {!group && (
        <ButtonWriteQuoteTop
          text={label('app_str_create_banner', 'Create Banner')}
          colors={[]}
          onClick={createBanner}
        />
      )}
      <InstructionBanner />
    </div>
  );
}

/** Buttons to invite relatives and to register a business, for members of the community. */
function Shortcuts() {
  const isShown = useObservable(isCommunityPerson);
  const hasBusiness = useObservable(thisBusinessId) !== '';
  if (isShown === undefined) return <div className={styles.shortcuts} />;
  if (!isShown) return null;
  return (
    <div className={styles.shortcuts}>
      <CustomTopButtons
        Icon={Share2}
        title={label('app_str_invite_your_relatives', 'Invite your relatives to')}
        subtitle={label('app_str_appname', 'Varnaks Club')}
        CornerIcon={Plus}
        onClick={() => act(() => ShareData.share({ text: label('app_str_share_content') }), { backCancels: true })}
      />
      {!hasBusiness && (
        <CustomTopButtons
          Icon={ClipboardList}
          title={label('app_str_register_your', 'Register your')}
          subtitle={label('app_str_business', 'business')}
          CornerIcon={Plus}
          onClick={() => showPage(<FreeBusinessListingScreen />)}
        />
      )}
    </div>
  );
}
