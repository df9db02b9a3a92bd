import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { fetchOrTell } from '@/core/MyApp';
import { fetchPart } from '@/navigation/lazyScreen';
import styles from './FileView.module.css';
import type { Pdf } from './FileViewPdf';
import { showPictures } from './pictures/showPictures';
import { scrollerOf } from './scrollerOf';

const fetchReader = () => import('./FileViewPdf');

interface FileViewPagesProps {
  content: File;
  /** Shown until the pages are known. */
  placeholder: ReactNode;
  onProblem: (problem: unknown) => void;
}

/** The pages of a PDF, below one another. */
export function FileViewPages({ content, placeholder, onProblem }: FileViewPagesProps) {
  const [pdf, setPdf] = useState<Pdf>();
  const fail = useEffectEvent(onProblem);
  useEffect(() => {
    let isWanted = true;
    const opened = fetchPart(fetchReader, 'FileViewPdf').then(({ openPdf }) => openPdf(content));
    opened.then(
      (ready) => isWanted && setPdf(ready),
      (problem) => isWanted && fail(problem),
    );
    return () => {
      isWanted = false;
      opened.then(({ close }) => close()).catch(() => {});
    };
  }, [content]);
  if (!pdf) return placeholder;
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
/** The width of an enlarged page in pixels: small print stays readable when the page is zoomed. */
const ENLARGED = 2000;

/** A page of the PDF. It is drawn only near the screen, since a long document would fill the phone's memory. */
function Page({ pdf, number }: { pdf: Pdf; number: number }) {
  const box = useRef<HTMLButtonElement>(null);
  const [ratio, setRatio] = useState(pdf.ratio);
  useEffect(() => {
    const page = box.current!;
    let drawing: AbortController | null = null;
    async function draw({ signal }: AbortController): Promise<void> {
      const canvas = await pdf.draw(number, page.clientWidth * Math.min(devicePixelRatio, SHARPEST), signal);
      if (signal.aborted) return;
      setRatio(canvas.width / canvas.height);
      page.replaceChildren(canvas);
    }
    function clear(): void {
      drawing?.abort();
      drawing = null;
      page.replaceChildren();
    }
    const observer = new IntersectionObserver(
      (changes) => {
        if (!changes.at(-1)!.isIntersecting) clear();
        else if (!drawing) {
          drawing = new AbortController();
          draw(drawing).catch(() => {});
        }
      },
      { root: scrollerOf(page), rootMargin: '100%' },
    );
    observer.observe(page);
    return () => {
      observer.disconnect();
      clear();
    };
  }, [pdf, number]);

  async function enlarge(): Promise<void> {
    const canvas = await fetchOrTell(() => pdf.draw(number, ENLARGED));
    if (canvas) showPictures([canvas.toDataURL()], 0, { canSave: false, from: box.current });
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
      onClick={enlarge}
    />
  );
}
