import type { BusinessData } from '@/api/documents';
import { detailsLink } from '@/core/dynamicLinks';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell, MyApp } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';

export async function shareDocument({ id, doc_name }: BusinessData): Promise<void> {
  const link = await fetchOrTell(() => detailsLink('document_details', 'documentId', id));
  const title = `*${doc_name || label('app_str_document', 'Document')}*\n`;
  if (link) await ShareData.shareExtendedProfile(title, link).catch(MyApp.showFailure);
}
