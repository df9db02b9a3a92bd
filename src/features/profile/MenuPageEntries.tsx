/*
 * Builds the list of menu entries as plain data, which `MenuPage` draws and acts on. Each entry
 * carries its text, icon and, where a page or dialog belongs to it, a function that opens it on a
 * tap. Nothing is opened while the list is built. The list depends on the three switches handed
 * in, on the labels and on `thisBusinessId`, all read during the call. `openOwnProfile` is
 * exported as well, so that the header of the menu opens the profile in the same way as the entry
 * does.
 */
import {
  BookOpen,
  BriefcaseBusiness,
  CalendarDays,
  CircleUserRound,
  Gem,
  House,
  Info,
  type LucideIcon,
  MapPin,
  MessageSquareText,
  Newspaper,
  Phone,
  Share2,
  ShieldCheck,
  Tag,
} from 'lucide-react';
import type { ReactNode } from 'react';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { thisBusinessId } from '@/core/ownBusiness';
import { ShareData } from '@/core/ShareData';
import { ChatListingPage } from '@/features/chat';
import { EventsDashboard } from '@/features/events';
import { JobListing } from '@/features/jobs';
import { AboutUsPage, SocialInAppWebview } from '@/features/links';
import { MagazineListScreen } from '@/features/magazines';
import { NewsTabs } from '@/features/news';
import { PremiumMember } from '@/features/payments';
import { RewardsPage } from '@/features/rewards';
import { showDialog, showPage } from '@/navigation/RouteGenerator';
import { ContactUsScreen, UserProfileTab } from '.';
import { BecomeRepresentative } from './BecomeRepresentative';

export interface MenuModel {
  /**
   * Serves as the React key and as the value that marks the last tapped entry, so it must be
   * unique. It doesn't give the position: 40 stands before 30.
   */
  id: number;
  Icon: LucideIcon;
  text: string;
  /** Whether a tap closes the menu. Otherwise it is still there when the member comes back. */
  leavesMenu?: boolean;
  /**
   * Runs after the menu has been told to close, if `leavesMenu` is set. Home has none: closing the
   * menu is all it does.
   */
  open?: () => void;
}

/**
 * The element is made when `page` is called, but shown only when the function it returns runs.
 */
const page = (element: ReactNode) => () => showPage(element);

/**
 * Made once, while this module loads, so `page` must be defined above it.
 */
export const openOwnProfile = page(<UserProfileTab userId="" />);

function openPrivacyPolicy(): void {
  const title = label('app_str_privacy_policy', 'Privacy policy');
  // `page` returns a function, hence the second pair of brackets, which shows the page at once.
  // Title and address are put together at the tap.
  page(<SocialInAppWebview url={`${globals.web_url}privacy-policy`} title={title} closeOnBack />)();
}

const shareApp = () => void ShareData.share({ text: label('app_str_share_content') }).catch(MyApp.showFailure);

interface Features {
  hasNews: boolean;
  hasRewards: boolean;
  hasJobs: boolean;
}

/** Returns the entries in their order. The club can switch some of them off. */
export function menuEntries({ hasNews, hasRewards, hasJobs }: Features): MenuModel[] {
  // A switched-off feature leaves `false` in its place. With `hasNews` false and the other two
  // true, the ids begin 0, 1, false, 40, 30, 2.
  const entries: (MenuModel | false)[] = [
    { id: 0, Icon: House, text: label('app_str_bottombar_menu_item_home', 'Home'), leavesMenu: true },
    {
      id: 1,
      Icon: CircleUserRound,
      text: label('app_str_bottombar_menu_item_profile', 'Profile'),
      leavesMenu: true,
      open: openOwnProfile,
    },
    hasNews && { id: 20, Icon: Newspaper, text: label('app_str_news', 'News'), open: page(<NewsTabs />) },
    hasRewards && { id: 40, Icon: Tag, text: label('app_str_rewards', 'Rewards'), open: page(<RewardsPage />) },
    hasJobs && {
      id: 30,
      Icon: BriefcaseBusiness,
      text: label('app_str_jobs', 'Jobs'),
      open: page(<JobListing siteId="" hasBusiness={thisBusinessId.value !== ''} />),
    },
    {
      id: 2,
      Icon: CalendarDays,
      text: label('app_str_events', 'Events'),
      leavesMenu: true,
      open: page(<EventsDashboard siteId="" />),
    },
    { id: 50, Icon: BookOpen, text: label('app_str_magazines', 'Magazines'), open: page(<MagazineListScreen />) },
    {
      id: 3,
      Icon: MessageSquareText,
      text: label('app_str_bottombar_menu_item_inbox', 'Inbox'),
      open: page(<ChatListingPage />),
    },
    {
      id: 4,
      Icon: MapPin,
      text: label('app_str_become_agent', 'Become a representative'),
      open: () => showDialog(<BecomeRepresentative />),
    },
    { id: 5, Icon: Share2, text: label('app_str_share_this_app', 'Share this app'), open: shareApp },
    { id: 6, Icon: Info, text: label('app_str_about_us', 'About us'), open: page(<AboutUsPage />) },
    { id: 7, Icon: Phone, text: label('app_str_contact_us', 'Contact us'), open: page(<ContactUsScreen />) },
    { id: 8, Icon: ShieldCheck, text: label('app_str_privacy_policy', 'Privacy policy'), open: openPrivacyPolicy },
    {
      id: 9,
      Icon: Gem,
      text: label('app_str_bottombar_menu_item_donate', 'Premium membership'),
      open: page(<PremiumMember />),
    },
  ];
  // Takes out the `false` places and keeps the order, so 14 places become 11 entries when all
  // three features are off.
  return entries.filter((entry) => entry !== false);
}
