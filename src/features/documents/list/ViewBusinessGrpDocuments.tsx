import { Plus } from 'lucide-react';
import { ask } from '@/api/ask';
import { type BusinessData, getBusinessDoc } from '@/api/documents';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { PillButton } from '@/components/PillButton';
import { Screen } from '@/components/Screen';
import { hasMore, usePagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { UploadDocumentScreen } from '../upload/UploadDocumentScreen';
import { DocumentGrid } from './DocumentGrid';
import styles from './list.module.css';

interface ViewBusinessGrpDocumentsProps {
  businessId: string;
  type: string;
  /** Whether the member may add documents, and see those that are hidden from others. */
  isCreator: boolean;
  isTab?: boolean;
}

/** The documents of a group or a business, as a page or as a tab. */
export function ViewBusinessGrpDocuments({ businessId, type, isCreator, isTab }: ViewBusinessGrpDocumentsProps) {
  const openPage = useOpenPage();
  const list = usePagedList([type, businessId], async (page) => {
    const wanted = { business_id: businessId, document_type: '', type, template_subtype: 'business' };
    const { data, loadMore } = await ask(getBusinessDoc, { ...wanted, page, limit: '10' });
    return { items: data, more: hasMore(loadMore) };
  });
  const showChanged = (changed: BusinessData) =>
    list.change((items) => items.map((document) => (document.id === changed.id ? changed : document)));
  const add = () => openPage(<UploadDocumentScreen businessId={businessId} type={type} onSent={list.refresh} />);
  const grid = <DocumentGrid list={list} isCreator={isCreator} onChange={showChanged} />;
  const document = label('app_str_document', 'Document');
  if (isTab) {
    return (
      <>
        {isCreator && (
          <div className={styles.add}>
            <PillButton Icon={Plus} onClick={add}>
              {document}
            </PillButton>
          </div>
        )}
        {grid}
      </>
    );
  }
  return (
    <Screen
      title={label('app_str_group_document', 'Documents')}
      actions={isCreator && <AppBarActionButton text={`+ ${document}`} onClick={add} />}
    >
      {grid}
    </Screen>
  );
}
