/*
 * Turns a group into a link and a text, and hands both to the device's sharing. Groups that can't
 * be joined by a link are stopped first, with a message and without any request. The steps are
 * written to the local log on success and on failure, and a failure is shown to the user and not
 * thrown on to the caller.
 */
import type { Site } from '@/api/groups';
import { label } from '@/core/LanguageLabels';
import { LocalDatabase } from '@/core/LocalDatabase';
import { MyApp, withLoading } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { groupLink } from '@/features/groups/shared';
import { lightHaptic } from '@/platform/device';

/**
 * Shares an invitation to a group, in the group's own words if it has any. If nobody could join by the link, says why.
 */
export async function shareGroup(group: Site): Promise<void> {
  void lightHaptic();
  // A private group passes if it takes join requests; invitationTo then words the text as asking
  // to join.
  if (group.visibility === 'Private' && !group.is_enable_request) {
    const problem = 'Nobody can join by a link until the group’s creator turns on “Join Request” in its settings.';
    MyApp.showToast(label('app_str_share_needs_requests', problem), { long: true });
    return;
  }
  const log = (entry: string) => new LocalDatabase().addErrorLogs('viewgroup', entry);
  // Declared outside the try, because the last log entry needs it after a failure too. It is still
  // empty there if the link couldn't be made.
  let link = '';
  try {
    // Covers the screen, so that a second tap can't share the group twice.
    link = await withLoading(groupLink(group.id), { backCancels: true });
    await ShareData.shareExtendedProfile(invitationTo(group), link);
    await log(link);
  } catch (error) {
    await log(String(error));
    MyApp.showFailure(error);
  }
  // Reached after success and after a caught failure, so a successful share leaves two entries:
  // the bare link and this one.
  await log(`generatedURL : ${link}`);
}

function invitationTo(group: Site): string {
  const { name, custom_greeting_message } = group;
  // The group's own greeting replaces the whole standard text, including the hint about the
  // security code.
  if (custom_greeting_message !== '') return `${name}\n${custom_greeting_message}`;
  const title = label('app_str_group_share_title', 'has an app now.');
  const atOnce = 'Tap the link below to join at once, and get your member ID card.';
  const onRequest = 'Tap the link below and ask to join.';
  const description =
    group.visibility === 'Private'
      ? label('app_str_group_share_request', onRequest)
      : label('app_str_group_share_description', atOnce);
  const code = 'You need its security code, which the group’s creator has.';
  // The code gets a line of its own, and without one nothing is added, not even an empty line. The
  // link isn't part of the text, as shareGroup passes it separately.
  const needs = group.is_security_code ? `\n ${label('app_str_group_share_code', code)}` : '';
  return `${name} ${title}\n ${description}${needs}\n`;
}
