import { FileText } from 'lucide-react';
import { useState } from 'react';
import { isOffline, RequestFailed } from '@/api/transport';
import { type FileKind, fileKind } from '@/core/fileKind';
import { label } from '@/core/LanguageLabels';
import { openOrTell } from '@/core/openOrTell';
import { NotFetched } from '@/navigation/lazyScreen';
import { openFile } from '@/platform/openFile';
import { fetchDocument } from '@/platform/pictureFiles';
import styles from './FileView.module.css';
import { FileViewPages } from './FileViewPages';
import { LoadedPage } from './LoadedPage';
import { LoadFailed, Notice } from './Notice';
import { PillButton } from './PillButton';
import { showPictures } from './pictures/showPictures';
import { usePictureAddress } from './pictures/usePictureAddress';
import { Spinner } from './Spinner';
import { useLoad } from './useLoad';

interface FileViewProps {
  /** The address of a file, or one that the member has just picked. */
  file: string | File;
  /** The kind of file, where the address doesn't tell it by its ending. Null for one that can't be shown here. */
  kind?: FileKind | null;
}

/**
 * A picture or the pages of a PDF, to stand in a `Screen`. A tap enlarges them. Other files get a button that opens
 * them in another app.
 */
export function FileView({ file, kind = fileKind(file) }: FileViewProps) {
  const [problem, setProblem] = useState<unknown>(null);
  // The code of the PDF reader couldn't be fetched: `ScreenBoundary` offers another try, as for a lazy screen.
  if (problem instanceof NotFetched) throw problem;
  if (isOffline(problem)) return <LoadFailed failure={problem} onRetry={() => setProblem(null)} />;
  if (!kind || problem) return <OpenElsewhere file={file} />;
  return <Shown file={file} kind={kind} onProblem={setProblem} />;
}

function OpenElsewhere({ file }: { file: string | File }) {
  return (
    <Notice
      picture={<FileText size={48} strokeWidth={1.4} />}
      text={label('app_str_file_not_shown_here', 'This file can’t be shown here.')}
    >
      <PillButton onClick={() => openOrTell(openFile(file))}>
        {label('app_str_open_elsewhere', 'Open with another app')}
      </PillButton>
    </Notice>
  );
}

interface ShownProps {
  file: string | File;
  kind: FileKind;
  onProblem: (problem: unknown) => void;
}

function Shown({ file, kind, onProblem }: ShownProps) {
  const isPicked = file instanceof File;
  const page = useLoad(isPicked ? null : file, async () => (isPicked ? file : fetchFile(file)));
  const loading = <Loading kind={kind} />;
  return (
    <LoadedPage page={page} placeholder={loading}>
      {(content) =>
        kind === 'pdf' ? (
          <FileViewPages content={content} placeholder={loading} onProblem={onProblem} />
        ) : (
          <WholePicture content={content} onProblem={onProblem} />
        )
      }
    </LoadedPage>
  );
}

/** Fetches a file. `fetch` throws a `TypeError` if there is no connection. */
async function fetchFile(address: string): Promise<File> {
  try {
    return await fetchDocument(address);
  } catch (cause) {
    throw cause instanceof TypeError ? new RequestFailed('network', { cause }) : cause;
  }
}

function Loading({ kind }: { kind: FileKind }) {
  const texts = {
    pdf: label('app_str_loading_pdf', 'Loading pdf...'),
    picture: label('app_str_loading_image', 'Loading image...'),
  };
  return <Notice picture={<Spinner />} text={texts[kind]} />;
}

function WholePicture({ content, onProblem }: { content: File } & Pick<ShownProps, 'onProblem'>) {
  const address = usePictureAddress(content);
  if (!address) return null;
  return (
    <button
      type="button"
      className={styles.picture}
      onClick={({ currentTarget }) => showPictures([address], 0, { canSave: false, from: currentTarget })}
    >
      <img src={address} alt={content.name} onError={onProblem} />
    </button>
  );
}
