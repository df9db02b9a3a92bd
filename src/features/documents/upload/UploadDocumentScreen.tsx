import { useEffect, useState } from 'react';
import { Refused } from '@/api/ask';
import { AppBarActionButton } from '@/components/AppBarActionButton';
import { NoDataFound } from '@/components/Notice';
import { Screen } from '@/components/Screen';
import { SocialButton } from '@/components/SocialButton';
import { askInSheet } from '@/components/sheets';
import { useUnloadQuestion } from '@/components/useUnsavedChanges';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import type { Loose } from '@/core/record';
import { useBackGuard, useClose } from '@/navigation/hooks';
import { showSheet } from '@/navigation/RouteGenerator';
import { DocPreview } from './DocPreview';
import { type DocumentData, saveDocument } from './DocumentData';
import { docUploadCount, ShowDataUploading } from './ShowDataUploading';
import { UploadDocumentWidget } from './UploadDocumentWidget';
import styles from './upload.module.css';

interface UploadDocumentScreenProps {
  businessId: string;
  type: string;
  /** Called once documents were sent, also if that failed: when only the reply gets lost, they are stored. */
  onSent: () => void;
}

/** Gathers new documents, and sends them one after the other. It closes once all are stored. */
export function UploadDocumentScreen({ businessId, type, onSent }: UploadDocumentScreenProps) {
  const close = useClose();
  const [queue, setQueue] = useState<readonly DocumentData[]>([]);
  const [failures, setFailures] = useState<ReadonlyMap<DocumentData, unknown>>(new Map());
  const remove = (document: DocumentData) => setQueue((before) => before.filter((one) => one !== document));
  const openUploadDoc = () =>
    showSheet(<UploadDocumentWidget onSubmit={(document) => setQueue((before) => [...before, document])} />);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page begins with its first document
  useEffect(() => void openUploadDoc(), []);
  useUnloadQuestion(queue.length > 0);
  useBackGuard(() => {
    if (queue.length > 0) askToLeave(close);
    return queue.length > 0;
  });

  async function upload(): Promise<void> {
    // The message about the last try no longer holds.
    MyApp.hideMessage();
    const closeProgress = showSheet(<ShowDataUploading />, { dismissible: false });
    const failed = new Map<DocumentData, unknown>();
    let said: Loose = null;
    for (const [position, document] of queue.entries()) {
      docUploadCount.set(`${position}/${queue.length}`);
      try {
        said = (await saveDocument({ businessId, type }, document, position)).message;
        remove(document);
      } catch (error) {
        failed.set(document, error);
        // A refusal concerns this document only. After another failure, those behind it would fail, too.
        if (!(error instanceof Refused)) break;
      }
    }
    closeProgress();
    setFailures(failed);
    if (failed.size > 0) MyApp.showFailure([...failed.values()].at(-1));
    else {
      close();
      MyApp.showSuccess(said, 'toast');
    }
    onSent();
  }

  const title = label('app_str_upload_document', 'Upload document');
  return (
    <Screen
      title={title}
      actions={<AppBarActionButton text={label('app_str_new_doc', 'New Doc')} onClick={openUploadDoc} />}
      footer={queue.length > 0 && <SocialButton text={title} onClick={upload} />}
    >
      {queue.length === 0 ? (
        <NoDataFound hint={label('app_str_upload_document_hint', 'Documents that you add appear here')} />
      ) : (
        <ol className={styles.queue}>
          {queue.map((document, index) => (
            <DocPreview
              // biome-ignore lint/suspicious/noArrayIndexKey: two may be alike
              key={index}
              document={document}
              number={index + 1}
              failure={failures.get(document)}
              onRemove={() => remove(document)}
            />
          ))}
        </ol>
      )}
    </Screen>
  );
}

const askToLeave = (leave: () => void): void =>
  askInSheet({
    title: label('app_str_upload_document', 'Upload document'),
    message: label('app_str_document_exit', 'You are not uploaded current document. Are you sure you want to exit ?'),
    leftText: label('app_str_close', 'Close'),
    rightText: label('app_str_cancel', 'Cancel'),
    onLeft: leave,
  });
