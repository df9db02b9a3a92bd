import type { BusinessData } from '@/api/documents';
import { generateDynamicLinks } from '@/core/dynamicLinks';
import { globals } from '@/core/globals';
import { MyApp } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';

export async function shareDocument({ id, doc_name }: BusinessData): Promise<void> {
  const page = encodeURIComponent(`${globals.web_url}document_details/details/${id}`);
  try {
    const link = await generateDynamicLinks(
      `${globals.share_url}share?reopenUrl=${page}&documentId=${id}&userId=${globals.userID}`,
    );
    await ShareData.shareExtendedProfile(`*${doc_name}*\n`, link);
  } catch (error) {
    MyApp.showFailure(error);
  }
}
