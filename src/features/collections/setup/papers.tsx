import type { LucideIcon } from 'lucide-react';
import { Picture } from '@/components/Picture';
import { usePictureAddress } from '@/components/pictures/usePictureAddress';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { openFile } from '@/platform/openFile';
import { nameOf, type Paper } from './draft';
import styles from './papers.module.css';

export const PaperPicture = ({ paper }: { paper: Paper }) => (
  <Picture src={usePictureAddress(paper)} className={styles.picture} />
);

interface PaperIconProps {
  name: string;
  paper: Paper;
  Icon: LucideIcon;
}

/** The icon of a document. A tap opens the document with whatever the device has for it. */
export function PaperIcon({ name, paper, Icon }: PaperIconProps) {
  const open = async () => {
    if (!(await openFile(paper))) {
      MyApp.showSnackBar(label('app_str_document_not_opened', 'The document could not be opened.'));
    }
  };
  return (
    <button type="button" className={styles.icon} aria-label={`${name}: ${nameOf(paper)}`} onClick={open}>
      <Icon size={64} strokeWidth={1.2} />
    </button>
  );
}
