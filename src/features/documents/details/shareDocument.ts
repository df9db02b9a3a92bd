import type { BusinessData } from '@/api/documents';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { fetched, MyApp } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';

export async function shareDocument({ id, doc_name }: BusinessData): Promise<void> {
  const page = encodeURIComponent(`${globals.web_url}document_details/details/${id}`);
  const ids = `documentId=${id}&userId=${globals.userID}`;
  const link = await fetched(() => generateDynamicLinks(`${globals.share_url}share?reopenUrl=${page}&${ids}`));
  if (link) await ShareData.shareExtendedProfile(`*${doc_name}*\n`, link).catch(MyApp.showFailure);
}
