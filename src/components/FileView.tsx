import { FileText } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { type FileKind, fileKind } from '@/core/fileKind';
import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { openFile } from '@/platform/openFile';
import { fetchDocument, fileNameIn } from '@/platform/pictureFiles';
import styles from './FileView.module.css';
import type { Pdf } from './FileViewPdf';
import { LoadedPage } from './LoadedPage';
import { Notice } from './Notice';
import { PillButton } from './PillButton';
import { showPictures } from './pictures/showPictures';
import { usePictureAddress } from './pictures/usePictureAddress';
import { Spinner } from './Spinner';
import { useLoad } from './useLoad';

interface FileViewProps {
  /** The address of a file, or one that the member has just picked. */
  file: string | File;
  /** For an address that doesn't tell it by its ending. */
  kind?: FileKind | null;
}

/** A picture, or the pages of a PDF, in the column of the page around it; a tap enlarges them. Other apps open the rest. */
export function FileView({ file, kind = fileKind(file) }: FileViewProps) {
  const [isUnreadable, setUnreadable] = useState(false);
  const fail = () => setUnreadable(true);
  const name = typeof file === 'string' ? fileNameIn(file) : file.name;
  if (!kind || isUnreadable) return <OpenElsewhere file={file} />;
  return (
    <Fetched file={file} kind={kind}>
      {(content) =>
        kind === 'pdf' ? (
          <Pages content={content} onUnreadable={fail} />
        ) : (
          <WholePicture content={content} name={name} onUnreadable={fail} />
        )
      }
    </Fetched>
  );
}

interface FetchedProps {
  file: string | File;
  kind: FileKind;
  children: (content: File) => React.ReactNode;
}

function Fetched({ file, kind, children }: FetchedProps) {
  const address = typeof file === 'string' ? file : null;
  const page = useLoad(address, async () => (typeof file === 'string' ? fetchDocument(file) : file));
  return (
    <LoadedPage page={page} placeholder={<Loading kind={kind} />}>
      {children}
    </LoadedPage>
  );
}

function Loading({ kind }: { kind: FileKind }) {
  const text =
    kind === 'pdf'
      ? label('app_str_loading_pdf', 'Loading pdf...')
      : label('app_str_loading_image', 'Loading image...');
  return (
    <div role="status">
      <Notice picture={<Spinner />} text={text} />
    </div>
  );
}

function OpenElsewhere({ file }: { file: string | File }) {
  async function open(): Promise<void> {
    if (!(await openFile(file))) {
      MyApp.showSnackBar(label('app_str_nothing_opens_this', 'Nothing on this device can open this.'));
    }
  }
  return (
    <Notice
      picture={<FileText size={48} strokeWidth={1.4} />}
      text={label('app_str_file_not_shown_here', 'This file can’t be shown here.')}
    >
      <PillButton onClick={open}>{label('app_str_open_elsewhere', 'Open with another app')}</PillButton>
    </Notice>
  );
}

interface ContentProps {
  content: File;
  onUnreadable: () => void;
}

function WholePicture({ content, name, onUnreadable }: ContentProps & { name: string }) {
  const address = usePictureAddress(content);
  if (!address) return null;
  return (
    <button type="button" className={styles.picture} onClick={(event) => enlarge(address, event.currentTarget)}>
      <img src={address} alt={name} onError={onUnreadable} />
    </button>
  );
}

const enlarge = (address: string, from: Element) => showPictures([address], 0, { canSave: false, from });

function Pages({ content, onUnreadable }: ContentProps) {
  const [pdf, setPdf] = useState<Pdf>();
  const fail = useRef(onUnreadable);
  fail.current = onUnreadable;
  useEffect(() => {
    let opened: Promise<Pdf> | undefined = import('./FileViewPdf').then(({ openPdf }) => openPdf(content));
    opened.then(
      (ready) => opened && setPdf(ready),
      () => opened && fail.current(),
    );
    return () => {
      opened?.then((ready) => ready.close()).catch(() => {});
      opened = undefined;
    };
  }, [content]);
  if (!pdf) return <Loading kind="pdf" />;
  return (
    <ol className={styles.pages}>
      {Array.from({ length: pdf.pages }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: pages have no identity but their place
        <li key={index}>
          <Page pdf={pdf} number={index + 1} />
        </li>
      ))}
    </ol>
  );
}

const SHARPEST = 2;
const ENLARGED = 3;

/** Drawn while it is near: the pages of a long document would fill the phone's memory. */
function Page({ pdf, number }: { pdf: Pdf; number: number }) {
  const box = useRef<HTMLButtonElement>(null);
  const [ratio, setRatio] = useState(pdf.ratio);
  useEffect(() => {
    const page = box.current!;
    let drawing: AbortController | undefined;
    async function draw(): Promise<void> {
      drawing = new AbortController();
      const { signal } = drawing;
      const width = page.clientWidth * Math.min(devicePixelRatio, SHARPEST);
      const canvas = await pdf.draw(number, width, signal);
      if (signal.aborted) return;
      setRatio(canvas.width / canvas.height);
      page.replaceChildren(canvas);
    }
    function clear(): void {
      drawing?.abort();
      drawing = undefined;
      page.replaceChildren();
    }
    const observer = new IntersectionObserver(
      (changes) => {
        const isNear = changes.at(-1)!.isIntersecting;
        if (!isNear) clear();
        else if (!drawing) draw().catch(() => {});
      },
      { rootMargin: '100%' },
    );
    observer.observe(page);
    return () => {
      observer.disconnect();
      clear();
    };
  }, [pdf, number]);

  async function show(): Promise<void> {
    const canvas = await pdf.draw(number, box.current!.clientWidth * ENLARGED);
    enlarge(canvas.toDataURL(), box.current!);
  }
  const name = label('app_str_pdf_page', 'Page {page} of {count}')
    .replace('{page}', String(number))
    .replace('{count}', String(pdf.pages));
  return (
    <button
      type="button"
      ref={box}
      className={styles.page}
      style={{ aspectRatio: ratio }}
      aria-label={name}
      onClick={show}
    />
  );
}
