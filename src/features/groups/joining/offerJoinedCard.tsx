import { ask } from '@/api/ask';
import { getGroupUserIdCard } from '@/api/documents';
import { Sheet } from '@/components/sheets';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { LocalDatabase } from '@/core/LocalDatabase';
import { loginData } from '@/core/LoginData';
import { MyApp, withLoading } from '@/core/MyApp';
import { Pref } from '@/core/Pref';
import { parse, textOf } from '@/core/record';
import { ShareData } from '@/core/ShareData';
import { JoinedGroupDialog } from '@/features/documents';
import { templateOf } from '@/features/documents/shared';
import { useClosedByBack } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';

/**
 * Shows a member who has just joined a group the card for new members, and stores on the device that they have seen it.
 * If the card can't be loaded, nothing is said: they have joined all the same.
 */
export async function offerJoinedCard(groupId: string, groupName: string): Promise<void> {
  const card = await withLoading(loadCard(groupId), { backCancels: true }).catch(() => null);
  if (!card) return;
  showSheet(<JoinedCard groupId={groupId} groupName={groupName} {...card} />, { dismissible: false });
  await new LocalDatabase().updateJoinGroupIdFlag(groupId, '1');
}

async function loadCard(site_id: string) {
  const [templateUrl, { data }, member] = await Promise.all([
    // Without the group's own picture, the card has the app's.
    templateOf(site_id, 'joinGroupTemplate').catch(() => ''),
    ask(getGroupUserIdCard, { site_id }),
    Pref.getString(Pref.userData),
  ]);
  return {
    templateUrl,
    logo: data.site.logo,
    memberId: data.user.id,
    photo: data.user.profile_url,
    name: data.user.name,
    bloodGroup: textOf(parse(member, loginData)?.blood_group),
  };
}

type Card = Awaited<ReturnType<typeof loadCard>> & { groupId: string; groupName: string };

/** The sheet with the card. A tap beside it leaves it open, but a back press closes it. */
function JoinedCard(card: Card) {
  useClosedByBack();
  return (
    <Sheet label={card.groupName}>
      <JoinedGroupDialog {...card} onShare={(file, text) => shareJoinedGroup(card.groupId, file, text)} />
    </Sheet>
  );
}

/** Returns a link that opens a group in the app, and tells who has shared it. */
export function groupLink(groupId: string): Promise<string> {
  const ids = `groupId=${groupId}&userId=${globals.userID ?? ''}`;
  const page = encodeURIComponent(`${globals.web_url}group/details/${groupId}?${ids}`);
  return generateDynamicLinks(`${globals.share_url}share?reopenUrl=${page}&${ids}`);
}

async function shareJoinedGroup(groupId: string, card: File, text: string): Promise<void> {
  const log = (entry: string) => new LocalDatabase().addErrorLogs('viewgroup', entry);
  try {
    const link = await groupLink(groupId);
    await ShareData.share({ files: [card], subject: label('app_str_appname'), text: `${text}\n${link}` });
    await log(link);
  } catch (error) {
    await log(String(error));
    MyApp.showFailure(error);
  }
}
