/*
 * Shows one business as a cover page with three tabs once its record is there. The props that say
 * which business to open go to useBusiness, whose page holds the record and the state of its
 * loading. Until there is data, or when the load is refused, a placeholder cover takes the place
 * of everything else. The record then supplies the title, pictures and caption, and the ids that
 * the tabs work with. Whether the business counts as the member's own is settled once and steers
 * both the About and the Marketplace tab.
 */
import { Share2 } from 'lucide-react';
import type { ReactNode } from 'react';
import type { BusinessDataList } from '@/api/businesses';
import { CoverPage } from '@/components/CoverPage';
import { IconButton } from '@/components/IconButton';
import { MembershipBadge } from '@/components/MembershipBadge';
import { NoDataFound } from '@/components/Notice';
import { OutOfDate } from '@/components/OutOfDate';
import { CarouselImageList } from '@/components/pictures/CarouselImageList';
import { addresses } from '@/components/pictures/showPictures';
import { LoadCoverPage } from '@/components/placeholders/LoadCoverPage';
import { Tabs } from '@/components/Tabs';
import { isRefused } from '@/components/useLoad';
import { choiceText } from '@/core/choiceText';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { act } from '@/core/MyApp';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { textOf } from '@/core/record';
import { ShareData } from '@/core/ShareData';
import { MarketPlaceMyInterestPage, MarketPlaceUserAds } from '@/features/marketplace';
import { PostsPageInBusinessProfile } from '@/features/posts';
import { BusinessAboutTab } from './about/BusinessAboutTab';
import { LoadBusiness } from './LoadBusiness';
import styles from './TabbedBusinessProfile.module.css';
import { type OpenedBusiness, useBusiness } from './useBusiness';

interface TabbedBusinessProfileProps extends OpenedBusiness {
  /** Whether it is somebody else's business. Otherwise it is the member's own. */
  isOtherUser: boolean;
  /** The title until the business is loaded. Links don't have it. */
  name?: string;
}

/** A business as members see it: what it is and does, what its owner posts, and what they sell. */
export function TabbedBusinessProfile({ isOtherUser, name = '', ...opened }: TabbedBusinessProfileProps) {
  // Both hooks have to stay above the early return below, because React needs the same hooks in
  // the same order on each render.
  const ownBusinessId = useObservable(thisBusinessId);
  const { page, edit } = useBusiness(opened);
  // A refusal leads to the placeholder even if a record is at hand. Below this block page.data is
  // sure to be set, which the rest of the component relies on.
  if (!page.data || isRefused(page)) {
    const kind = label('app_str_search_business', 'Business');
    return (
      <LoadCoverPage page={page} height={304} name={kind} title={opened.isDeepLink ? '' : name}>
        <LoadBusiness />
      </LoadCoverPage>
    );
  }

  const business = page.data;
  // A business can be the member's own although the caller said otherwise: with isOtherUser true,
  // a business id of 7 and an own id of '7', this is true. textOf is needed for that, since the
  // comparison is between strings.
  const isOwn = !isOtherUser || textOf(business.id) === ownBusinessId;
  const userId = textOf(business.user_id);
  // Without the owner's id, these tabs would show what the member has posted.
  const ofOwner = (content: ReactNode) => (userId === '' ? <NoDataFound hint={noOwner()} /> : content);

  // The record is shared as it was at the latest render. A missing user id goes out as an empty
  // string.
  const share = () =>
    act(() => ShareData.shareBusinessProfile(business, textOf(business.name), globals.userID ?? ''), {
      backCancels: true,
    });

  return (
    <CoverPage
      title={textOf(business.name)}
      cover={<CarouselImageList isCover images={addresses(business.business_images.map((one) => one.image_name))} />}
      coverHeight={304}
      caption={<Caption business={business} />}
      actions={
        <IconButton name={label('app_str_share_app', 'Share')} onClick={share}>
          <Share2 size={20} />
        </IconButton>
      }
    >
      <OutOfDate page={page} />
      <Tabs
        inScroller
        label={textOf(business.name)}
        tabs={[
          {
            id: 'about',
            title: label('app_str_about', 'About'),
            content: <BusinessAboutTab business={business} isOwn={isOwn} onEdit={edit} onReviewed={page.renew} />,
          },
          {
            id: 'posts',
            title: label('app_str_posts', 'Posts'),
            content: ofOwner(<PostsPageInBusinessProfile userId={userId} />),
          },
          {
            id: 'marketplace',
            title: label('app_str_marketplace', 'Marketplace'),
            content: isOwn ? <MarketPlaceMyInterestPage /> : ofOwner(<MarketPlaceUserAds userId={userId} />),
          },
        ]}
      />
    </CoverPage>
  );
}

/**
 * A function and not a constant, so that the label is looked up when the tab is drawn and not when
 * the module loads.
 */
const noOwner = () => label('app_str_business_without_owner', 'Nobody in the club has claimed this business yet');

/** The business's name, whether it is open, and the badge of its membership. */
function Caption({ business }: { business: BusinessDataList }) {
  // Empty parts are dropped before joining, so a business with a status but no timings gets no
  // stray space after it.
  const { name, current_open_status, timings, membership_type_icon } = business;
  return (
    <div className={styles.caption}>
      <div>
        <strong>{textOf(name)}</strong>
        <p>{[choiceText(textOf(current_open_status)), textOf(timings)].filter(Boolean).join(' ')}</p>
      </div>
      <MembershipBadge src={textOf(membership_type_icon)} />
    </div>
  );
}
