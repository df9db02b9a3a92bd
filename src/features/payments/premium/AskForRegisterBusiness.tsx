/*
 * Asks the user to confirm before leading on to the business registration. Cancelling only closes
 * the sheet, while confirming closes it and then opens the listing page on the stack that the
 * caller passed in.
 */
import { ConformationBottomsheet } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { FreeBusinessListingScreen } from '@/features/business-management';
import { useClose } from '@/navigation/hooks';
import type { PageStack } from '@/navigation/PageStack';
import { RouteGenerator } from '@/navigation/RouteGenerator';

/** Says that a premium membership needs a business, and leads to its registration. That opens on `stack`. */
export function AskForRegisterBusiness({ stack }: { stack: PageStack }) {
  const close = useClose();
  function register(): void {
    // The sheet is told to close before the new page is requested, so keep this order: the page
    // should follow the sheet, not open while it still stands.
    close();
    RouteGenerator.newPageWithouName(stack, <FreeBusinessListingScreen />);
  }
  return (
    <ConformationBottomsheet
      title={label('app_str_business_register', 'Register your business')}
      message={label(
        'app_str_register_business_desc',
        'Register your business / Profession to get a premium membership.',
      )}
      leftText={label('app_str_dialog_logout_negative_button_label', 'Cancel')}
      rightText={label('app_str_register', 'Register')}
      onLeft={() => close()}
      onRight={register}
    />
  );
}
