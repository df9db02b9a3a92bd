/*
 * Sends the member to an external registration page once their details suffice, and otherwise
 * loops through the profile editor until they do or the member gives up.
 */
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { UserEditProfile } from '@/features/profile';
import { WinCompeteUserRegistration } from '@/features/profile/shared';
import { RouteGenerator, showPage } from '@/navigation/RouteGenerator';

/** Opens the partner's registration, or first the profile if that lacks the phone number or the email address. */
export async function openWinCompeteApplication(): Promise<void> {
  const info = await WinCompeteUserRegistration.getUserRegistrationInfo();
  if (info.mobile !== '' && info.email !== '') {
    const registration = WinCompeteUserRegistration.generateRegistrationURL(info);
    return RouteGenerator.navigateToExternalView(registration).catch(MyApp.showFailure);
  }
  showPage(<UserEditProfile />, {
    // Saving runs the whole check again. If both details are missing, the phone number is asked
    // for first and the email address on the next round.
    callback: (saved) => saved && void openWinCompeteApplication(),
  });
  MyApp.showSnackBar(
    info.mobile === ''
      ? label('app_str_update_mobile_number', 'Please update mobile number in your profile')
      : label('app_str_update_email', 'Please update email address in your profile'),
  );
}
