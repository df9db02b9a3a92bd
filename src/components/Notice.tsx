import { CloudOff, TriangleAlert } from 'lucide-react';
import type { ReactNode } from 'react';
import { isOffline } from '@/api/transport';
import { AssetPath } from '@/core/AssetPath';
import { failureText } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import styles from './Notice.module.css';
import { PillButton } from './PillButton';
import { useBackOnline } from './useBackOnline';

interface NoticeProps {
  picture: ReactNode;
  /** What happened. */
  text: string;
  /** A second line: what will stand here, or what the member can do. */
  hint?: string;
  /** A button for the next step. */
  children?: ReactNode;
}

/** A picture and a text in the middle of a page or a list that has nothing to show. */
export function Notice({ picture, text, hint, children }: NoticeProps) {
  return (
    <div className={styles.notice}>
      {picture}
      <p>{text}</p>
      {hint && <small>{hint}</small>}
      {children}
    </div>
  );
}

/** The notice for a page or a list that is empty. */
export function NoDataFound({ text, hint, children }: Partial<Omit<NoticeProps, 'picture'>>) {
  return (
    <Notice
      picture={<img src={AssetPath.no_record_found} alt="" width={150} height={150} />}
      text={text ?? label('app_str_no_data_found', 'No data found')}
      hint={hint}
    >
      {children}
    </Notice>
  );
}

/** The notice for what couldn't be loaded, with a Retry. Tries again by itself once a lost connection is back. */
export function LoadFailed({ failure, onRetry }: { failure: unknown; onRetry: () => unknown }) {
  const waits = isOffline(failure);
  useBackOnline(waits, onRetry);
  const Icon = waits ? CloudOff : TriangleAlert;
  return (
    <div role="alert" className={styles.alert}>
      <Notice picture={<Icon size={48} strokeWidth={1.4} />} text={failureText(failure)}>
        <PillButton onClick={() => onRetry()}>{label('app_str_retry', 'Retry')}</PillButton>
      </Notice>
    </div>
  );
}
