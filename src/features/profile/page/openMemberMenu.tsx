/*
 * Offers a report and either blocking or unblocking, depending on the profile passed in. The
 * outcome comes back through `turn`, which gives the caller a changed copy of the profile. No
 * state is kept here, so the caller must pass that copy the next time for the right entry to
 * appear.
 */
import { Ban, Flag } from 'lucide-react';
import type { UserProfileData } from '@/api/profile';
import { showMenu } from '@/components/sheets';
import { label } from '@/core/LanguageLabels';
import { isOn, textOf } from '@/core/record';
import { openReport } from '@/features/business-profile/shared';
import type { PageStack } from '@/navigation/PageStack';
import { askToBlock, askToUnblock } from '../record/blocking';

/**
 * Opens the menu to report or block another member. `onChange` gets their profile once they are blocked or unblocked.
 */
export function openMemberMenu(
  stack: PageStack,
  profile: UserProfileData,
  onChange: (profile: UserProfileData) => void,
): void {
  const member = { id: textOf(profile.id), name: textOf(profile.name) };
  const isBlocked = isOn(profile.is_blocked);
  // If it wasn't done, the caller hears nothing and keeps its profile. Otherwise the flag becomes
  // the opposite of what it was when the menu opened.
  const turn = (isDone: boolean) => isDone && onChange({ ...profile, is_blocked: !isBlocked });
  showMenu([
    {
      Icon: Flag,
      text: label('app_str_report_user', 'Report User'),
      isRed: true,
      run: () => openReport(stack, { type: 'user', entityId: member.id }),
    },
    {
      Icon: Ban,
      text: isBlocked ? label('app_str_blockapp_str_unblock', 'Unblock User') : label('app_str_block', 'Block User'),
      isRed: true,
      // Both functions take the same arguments, so only the choice between them depends on the
      // state.
      run: () => (isBlocked ? askToUnblock : askToBlock)(member, turn),
    },
  ]);
}
