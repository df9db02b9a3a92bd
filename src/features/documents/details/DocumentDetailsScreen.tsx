/*
 * Opens a document either from the list, which hands over its data, or from a link, which has only
 * the id. The first way needs no request here and passes on what the member may do; the second
 * loads the document and then shows the same page, or a notice if the group keeps it to its
 * members.
 */
import { Lock } from 'lucide-react';
import { ask } from '@/api/ask';
import { type BusinessData, getBusinessDocDetail } from '@/api/documents';
import { LoadedPage } from '@/components/LoadedPage';
import { Notice } from '@/components/Notice';
import { ExtendedViewShimmer } from '@/components/placeholders/placeholders';
import { Screen } from '@/components/Screen';
import { isRefused, useLoad } from '@/components/useLoad';
import { label } from '@/core/LanguageLabels';
import { isOn } from '@/core/record';
import { DocumentPage, type OpenedDocument } from './DocumentPage';

interface DocumentDetailsScreenProps extends OpenedDocument {
  documentId: string;
  /** Given by the list. A link brings only the id. */
  document?: BusinessData;
}

export function DocumentDetailsScreen({ documentId, document, ...opened }: DocumentDetailsScreenProps) {
  if (document) return <DocumentPage {...opened} document={document} />;
  return <LinkedDocument documentId={documentId} />;
}

/** A document from a link. People outside a private group may get the link, but not see the document. */
function LinkedDocument({ documentId }: { documentId: string }) {
  const page = useLoad(documentId, async () => (await ask(getBusinessDocDetail, { doc_id: documentId })).data);
  const isClosed = isOn(page.data?.is_private_group) && !isOn(page.data?.is_joined_group);
  // A refused page goes to LoadedPage below even if it has data. The id asked for is set over the
  // reply's, because DocumentPage edits, reloads and shares by it.
  if (page.data && !isClosed && !isRefused(page)) return <DocumentPage document={{ ...page.data, id: documentId }} />;
  const title = label('app_str_document', 'Document');
  return (
    <Screen title={title}>
      <LoadedPage mayBeGone page={page} placeholder={<ExtendedViewShimmer />}>
        {() => (
          <Notice
            picture={<Lock size={48} strokeWidth={1.4} />}
            text={label('app_str_document_members_only', 'Only members of the group can see this document.')}
          />
        )}
      </LoadedPage>
    </Screen>
  );
}
