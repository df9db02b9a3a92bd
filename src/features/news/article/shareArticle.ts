import type { NewsDetails } from '@/api/news';
import { detailsLink } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { act } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';
import { lightHaptic } from '@/platform/device';

/** Shares the headline with a link that opens the article in the app. */
export async function shareArticle({ id, name, user }: NewsDetails): Promise<void> {
  void lightHaptic();
  const source = [user.name, globals.app_name].filter(Boolean).join(' via ');
  await act(
    async () =>
      ShareData.shareExtendedProfile(`${name}\n`, `${await detailsLink('news', 'newsId', id)}\nSource : ${source}`),
    { backCancels: true },
  );
}
