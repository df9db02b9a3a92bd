/*
 * Makes a link to a document and hands it on for sharing, under the document's name in asterisks.
 * For a hidden document, send runs only after the member agrees, and the returned promise doesn't
 * wait for that.
 */
import type { BusinessData } from '@/api/documents';
import { askFirst } from '@/components/dialogs/askFirst';
import { detailsLink } from '@/core/dynamicLinks';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell, MyApp } from '@/core/MyApp';
import { ShareData } from '@/core/ShareData';

/** Shares the link to a document. Asks first if others can't open it. */
export async function shareDocument(document: BusinessData): Promise<void> {
  if (document.visibility !== '0') return send(document);
  const question = 'This document is hidden from others, so they can’t open it. Share its link all the same?';
  askFirst(label('app_str_share_hidden_document', question), label('app_str_share_anyway', 'Share anyway'), () =>
    send(document),
  );
}

async function send({ id, doc_name }: BusinessData): Promise<void> {
  const link = await fetchOrTell(() => detailsLink('document_details', 'documentId', id));
  const title = `*${doc_name || label('app_str_document', 'Document')}*\n`;
  // Without a link nothing is shared, and a failure of the sharing itself is shown to the member.
  if (link) await ShareData.shareExtendedProfile(title, link).catch(MyApp.showFailure);
}
