import { X } from 'lucide-react';
import { IconButton } from '@/components/IconButton';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { Strings } from '@/core/Strings';
import { useOpenPage } from '@/navigation/hooks';
import { ViewDocumentsPageUI } from '..';
import type { DocumentData } from './DocumentData';
import styles from './upload.module.css';

interface DocPreviewProps {
  document: DocumentData;
  /** The document's place in the queue, from 1. */
  number: number;
  /** Why the document wasn't stored, if it has been sent. */
  failure: unknown;
  onRemove: () => void;
}

/** A document in the queue, with its two files to look at. */
export function DocPreview({ document: { name, cover, file }, number, failure, onRemove }: DocPreviewProps) {
  return (
    <li>
      <span className={styles.number}>
        {label('app_str_doc', 'Doc')} {number}
      </span>
      <div className={styles.queued}>
        <h2>{Strings.toCapitalize(name)}</h2>
        <FileButton text={label('app_str_doc_front_image', 'Front Image')} file={cover} />
        <FileButton text={label('app_str_doc_back_image', 'Back Image')} file={file} />
        {failure !== undefined && <p className={styles.failure}>{failureText(failure)}</p>}
      </div>
      <IconButton name={`${label('app_str_remove', 'Remove')}: ${name}`} onClick={onRemove}>
        <X size={20} />
      </IconButton>
    </li>
  );
}

function FileButton({ text, file }: { text: string; file: File }) {
  const openPage = useOpenPage();
  const show = () => openPage(<ViewDocumentsPageUI documentUrl={file} />);
  return (
    <button type="button" className={styles.show} onClick={show}>
      {text} : {file.name}
    </button>
  );
}
