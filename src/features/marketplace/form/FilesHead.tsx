import { Info } from 'lucide-react';
import type { ReactNode } from 'react';
import { InfoDialog } from '@/components/dialogs/commonDialogs';
import { IconButton } from '@/components/IconButton';
import { label } from '@/core/LanguageLabels';
import { showDialog } from '@/navigation/RouteGenerator';
import styles from './form.module.css';

interface FilesHeadProps {
  title: string;
  /** Explains what belongs here. */
  info: string;
  /** The button that adds a picture or a video. */
  children: ReactNode;
}

/** Stands above the pictures or videos of an ad. */
export function FilesHead({ title, info, children }: FilesHeadProps) {
  const show = () => showDialog(<InfoDialog message={info} buttonText={label('app_str_continue', 'Continue')} />);
  return (
    <header className={styles.filesHead}>
      <h2>{title}</h2>
      <IconButton name={`${label('app_str_information', 'Information')}: ${title}`} onClick={show}>
        <Info size={20} />
      </IconButton>
      {children}
    </header>
  );
}
