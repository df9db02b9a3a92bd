import { FileView } from '@/components/FileView';
import { NoDataFound } from '@/components/Notice';
import { Screen } from '@/components/Screen';
import { fileKind } from '@/core/fileKind';
import { label } from '@/core/LanguageLabels';

interface ViewDocumentsPageUIProps {
  /** The address of a file, or one that the member has just picked. */
  documentUrl: string | File;
  /** These tell what it is where its address doesn't. */
  documentType?: string;
  fileName?: string;
}

/** A document, as large as the page is wide. */
export function ViewDocumentsPageUI({ documentUrl, documentType = '', fileName = '' }: ViewDocumentsPageUIProps) {
  const toldKind = documentType === 'application/pdf' ? 'pdf' : fileKind(fileName);
  return (
    <Screen title={label('app_str_document', 'Document')}>
      {documentUrl === '' ? <NoDataFound /> : <FileView file={documentUrl} kind={fileKind(documentUrl) ?? toldKind} />}
    </Screen>
  );
}
