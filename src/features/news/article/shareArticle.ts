import type { NewsDetails } from '@/api/news';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { act } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { lightHaptic } from '@/platform/device';

/** Shares the headline with a link that opens the article in the app. */
export async function shareArticle({ id, name, user }: NewsDetails): Promise<void> {
  void lightHaptic();
  const page = encodeURIComponent(`${globals.web_url}news/details/${id}`);
  const long = `${globals.share_url}share?reopenUrl=${page}&newsId=${id}&userId=${globals.userID ?? ''}`;
  const source = [user.name, globals.app_name].filter(Boolean).join(' via ');
  await act(
    async () => ShareData.shareExtendedProfile(`${name}\n`, `${await generateDynamicLinks(long)}\nSource : ${source}`),
    { mayLeave: true },
  );
}
