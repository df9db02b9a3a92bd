import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { loginData } from '@/core/LoginData';
import { thisBusinessId } from '@/core/ownBusiness';
import { Pref } from '@/core/Pref';
import { parse, textOf } from '@/core/record';
import { ShareData } from '@/core/ShareData';
import { TabbedBusinessProfile } from '@/features/business-profile';
import { useBackGuard, useClose } from '@/navigation/hooks';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';
import { openOutside } from '@/platform/links';
import styles from './InfoFreeBusinessListingDialog.module.css';

interface InfoFreeBusinessListingDialogProps {
  message: string;
  /** The mail address behind the message, which a tap writes to; empty for none. */
  email: string;
  /** The text of the button that opens the new business. */
  buttonText: string;
  /** The stack with the registration's page on top. The page of the new business takes its place. */
  stack: PageStack;
}

/** Says that a business has been registered, and lets the member invite others. */
export function InfoFreeBusinessListingDialog(props: InfoFreeBusinessListingDialogProps) {
  const { message, email, buttonText, stack } = props;
  const close = useClose();

  function openBusiness(): void {
    close();
    const business = <TabbedBusinessProfile isOtherUser={false} businessId={thisBusinessId.value} />;
    RouteGenerator.newPageReplacement(stack, business);
  }
  // Going back opens the new business, too. From the form, it would be registered again.
  useBackGuard(() => {
    openBusiness();
    return true;
  });

  return (
    <AlertDialog
      actions={[
        { text: buttonText, run: openBusiness },
        // The share sheet fails if the member closes it, which needs no message.
        { text: label('app_str_share_app', 'Share'), run: () => invite().catch(() => {}) },
      ]}
    >
      {message}{' '}
      {email && (
        <button type="button" className={styles.mail} onClick={() => openOutside(`mailto:${email}`)}>
          {email}
        </button>
      )}
    </AlertDialog>
  );
}

/** Shares the member's invitation to register a business as well. */
async function invite(): Promise<void> {
  // `Pref.getUserData` would also store the business of the sign-in in place of the new one.
  const member = parse(await Pref.getString(Pref.userData), loginData);
  const name = textOf(member?.name) || label('app_str_a_friend', 'a friend');
  const page = `${globals.web_url}home/add-business&userId=${await Pref.getString(Pref.userId)}`;
  const link = await generateDynamicLinks(`${globals.share_url}share?reopenUrl=${page}`);
  const invitation = label(
    'app_str_register_business_share',
    `has registered a business in ${globals.app_name}. Join now to grow your own business, and get your business QR code from home.`,
  );
  await ShareData.shareExtendedProfile(`${name.charAt(0).toUpperCase()}${name.slice(1)} ${invitation}\n\n`, link);
}
