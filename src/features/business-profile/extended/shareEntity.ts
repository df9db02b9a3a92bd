import type { BusinessDataList } from '@/api/businesses';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { textOf } from '@/core/record';
import { ShareData } from '@/core/ShareData';
import { Strings } from '@/core/Strings';

/** Shares what an entity is, in short, with a link that opens it in the app. */
export async function shareEntity(record: BusinessDataList): Promise<void> {
  const userId = globals.userID ?? '';
  const type = textOf(record.entity_type).toLowerCase();
  // Some businesses are shown on this page, others on their own. Links know only one address for both.
  if (type === 'business') return ShareData.shareBusinessProfile(record, textOf(record.name), userId);
  const slug = encodeURIComponent(textOf(record.business_slug));
  const ids = `&businessName=${slug}&userId=${userId}`;
  const page = `${globals.web_url}${type}/${slug}${ids}`;
  const link = await generateDynamicLinks(`${globals.share_url}share?reopenUrl=${encodeURIComponent(page)}${ids}`);
  await ShareData.shareExtendedProfile(`${Strings.removeAllHtmlTags(textOf(record.short_description))}\n`, link);
}
