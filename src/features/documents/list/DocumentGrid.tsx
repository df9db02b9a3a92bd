import type { BusinessData } from '@/api/documents';
import { ListBody } from '@/components/ListBody';
import { NoDataFound } from '@/components/Notice';
import { PullToRefresh } from '@/components/PullToRefresh';
import { Bar, CustomShimmer, repeat } from '@/components/placeholders/CustomShimmer';
import type { PagedList } from '@/components/usePagedList';
import { label } from '@/core/LanguageLabels';
import { useOpenPage } from '@/navigation/hooks';
import { lightHaptic } from '@/platform/device';
import { DocumentDetailsScreen } from '..';
import { DocumentCover } from '../DocumentCover';
import styles from './list.module.css';

interface DocumentGridProps {
  list: PagedList<BusinessData>;
  isCreator: boolean;
  onChange: (document: BusinessData) => void;
}

export function DocumentGrid({ list, isCreator, onChange }: DocumentGridProps) {
  const shown = isCreator ? list.items : list.items.filter(({ visibility }) => visibility !== '0');
  return (
    <>
      {!list.isFirstLoad && <PullToRefresh onRefresh={list.refresh} />}
      <ListBody
        list={{ ...list, items: shown }}
        placeholder={<Placeholder />}
        empty={<NoDataFound hint={label('app_str_documents_hint', 'Files to read and keep appear here')} />}
      >
        <ul className={styles.grid}>
          {shown.map((document) => (
            <li key={document.id}>
              <DocView document={document} isCreator={isCreator} onChange={onChange} />
            </li>
          ))}
        </ul>
      </ListBody>
    </>
  );
}

function DocView({ document, isCreator, onChange }: Omit<DocumentGridProps, 'list'> & { document: BusinessData }) {
  const openPage = useOpenPage();
  const { id, doc_name } = document;
  function open(): void {
    void lightHaptic();
    openPage(<DocumentDetailsScreen documentId={id} document={document} isCreator={isCreator} onChange={onChange} />);
  }
  const name = doc_name || label('app_str_document', 'Document');
  return (
    <button type="button" className={styles.document} aria-label={name} onClick={open}>
      <DocumentCover document={document} className={styles.cover} />
      {doc_name}
    </button>
  );
}

const Placeholder = () => (
  <CustomShimmer>
    <div className={styles.grid}>
      {repeat(6, (tile) => (
        <div key={tile} className={styles.document}>
          <Bar ratio={0.8} radius={8} />
          <Bar height={22} radius={8} />
        </div>
      ))}
    </div>
  </CustomShimmer>
);
