import { FileView } from '@/components/FileView';
import { NoDataFound } from '@/components/Notice';
import { Screen } from '@/components/Screen';
import { type FileKind, fileKind } from '@/core/fileKind';
import { label } from '@/core/LanguageLabels';

interface ViewDocumentsPageUIProps {
  /** The address of a file, or one that the member has just picked. */
  documentUrl: string | File;
  /** Both tell the kind of the file if its address doesn't. */
  documentType?: string;
  fileName?: string;
}

/** Kinds of files, by their names in links. */
const TOLD_KINDS = new Map<string, FileKind>([
  ['application/pdf', 'pdf'],
  ['image', 'picture'],
]);

/** A document, as large as the page is wide. */
export function ViewDocumentsPageUI({ documentUrl, documentType = '', fileName = '' }: ViewDocumentsPageUIProps) {
  const kind = fileKind(documentUrl) ?? TOLD_KINDS.get(documentType) ?? fileKind(fileName);
  return (
    <Screen title={label('app_str_document', 'Document')}>
      {documentUrl === '' ? <NoDataFound /> : <FileView file={documentUrl} kind={kind} />}
    </Screen>
  );
}
