/*
 * Draws the top of the menu from three sources. Picture and name are observed and follow their
 * values, the business is loaded from stored preferences after a refresh, and the language is read
 * from `globals` at each render. The member button and the business row close the menu before they
 * open anything, while the language dialog and the sign-out question are opened without closing it
 * here.
 */
import { ChevronDown, Globe, LogOut } from 'lucide-react';
import { InfoDialog } from '@/components/dialogs/commonDialogs';
import { InfoButton } from '@/components/dialogs/InfoButton';
import { IconButton } from '@/components/IconButton';
import { isCurrentLanguage, languages } from '@/components/languages';
import { MembershipBadge } from '@/components/MembershipBadge';
import { Picture } from '@/components/Picture';
import { useLoad } from '@/components/useLoad';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { profileImage, username } from '@/core/member';
import { useObservable } from '@/core/observable';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref, storedText } from '@/core/Pref';
import { FreeBusinessListingScreen } from '@/features/business-management';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { refreshBusiness } from '@/features/dashboard/shared';
import { useClose } from '@/navigation/hooks';
import { showDialog, showPage } from '@/navigation/RouteGenerator';
import { LaguageSelectionDialog } from './LaguageSelectionDialog';
import styles from './MenuPage.module.css';
import { openOwnProfile } from './MenuPageEntries';
import { askToSignOut } from './record/askToSignOut';

/** The top of the side menu: the signed-in member, their business, their language, and the button to sign out. */
export function MenuPageHeader() {
  const close = useClose();
  const picture = useObservable(profileImage);
  const name = useObservable(username);

  function openProfile(): void {
    close();
    openOwnProfile();
  }

  return (
    <header className={styles.header}>
      <button type="button" className={styles.member} onClick={openProfile}>
        <Picture src={picture} />
        <span>{name}</span>
      </button>
      <BusinessRow />
      <div className={styles.lastRow}>
        <LanguageButton />
        <IconButton name={label('app_str_logout', 'Logout')} className={styles.logout} onClick={askToSignOut}>
          <LogOut size={22} />
        </IconButton>
      </div>
    </header>
  );
}

/**
 * Used twice by `BusinessRow`, for the stored state and again after the refresh, so both have the
 * same shape. A flag is true only if its text is exactly '1'; '0' or a missing text counts as
 * false.
 */
const readBusiness = async () => ({
  /** Whether to show the business, or the offer to register one. Only for members of the community. */
  isOffered: (await storedText(Pref.isCommunityPerson)) === '1',
  name: await storedText(Pref.businessName),
  isApproved: (await storedText(Pref.businessApproved)) === '1',
  badge: await storedText(Pref.membershipTypeIcon),
});

/**
 * A function, so that the label is looked up at each use. The dialog and the info button share it
 * and thus say the same.
 */
const underReview = () => label('app_str_business_under_review_msg', 'Your business is under review.');

/**
 * The order of the checks matters: without a name there is no business yet, whatever `isApproved`
 * says, and the page to list one opens. A name without approval gives only the message, and a name
 * with approval opens the business itself.
 */
function openBusiness(name: string, isApproved: boolean): void {
  if (name === '') showPage(<FreeBusinessListingScreen />);
  else if (!isApproved) showDialog(<InfoDialog message={underReview()} buttonText={label('app_str_ok', 'OK')} />);
  else {
    showPage(<TabbedBusinessProfile isOtherUser={false} businessId={thisBusinessId.value} />);
  }
}

/**
 * Shows one button for a business in any of its states. Its text falls back to the offer to
 * register when the name is empty, which is the same case in which `openBusiness` shows the
 * listing page.
 */
function BusinessRow() {
  const close = useClose();
  const { data: business } = useLoad(
    null,
    async () => {
      // If this fails, the business is shown as the device knows it.
      await refreshBusiness().catch(() => {});
      // Must come after the refresh, since it reads the preferences and would otherwise return
      // what was there before.
      return readBusiness();
    },
    { stored: readBusiness },
  );
  // Covers two cases: nothing has been loaded yet, or the member isn't offered a business. The
  // return stands below the hooks because React needs them to run in the same order at each
  // render.
  if (!business?.isOffered) return null;
  const { name, isApproved, badge } = business;

  function open(): void {
    close();
    openBusiness(name, isApproved);
  }

  return (
    <div className={styles.business}>
      <button type="button" onClick={open}>
        <span>{name || label('app_str_register_business', 'Register Business')}</span>
        {isApproved && <MembershipBadge src={badge} />}
      </button>
      {name !== '' && !isApproved && <InfoButton text={underReview()} />}
    </div>
  );
}

function LanguageButton() {
  const current = globals.currentLangCode ?? '';
  // Each language is a pair of code and name. If no code matches the current one, the name is
  // empty and the button shows only its icons.
  const name = languages().find(([code]) => isCurrentLanguage(code, current))?.[1] ?? '';
  return (
    <button
      type="button"
      className={styles.language}
      aria-label={`${label('app_str_select_language', 'Select language')}: ${name}`}
      onClick={() => showDialog(<LaguageSelectionDialog currentLanguage={current} />)}
    >
      <Globe size={20} />
      {name}
      <ChevronDown size={16} />
    </button>
  );
}
