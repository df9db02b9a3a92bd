import { ExternalLink, RotateCw, Unlink } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import { IconButton } from '@/components/IconButton';
import { Notice } from '@/components/Notice';
import { Spinner } from '@/components/Spinner';
import { label } from '@/core/LanguageLabels';
import { pageQuestion } from '@/core/pageQuestion';
import { isWebAddress } from '@/core/webAddress';
import { useClose } from '@/navigation/hooks';
import { isPhone } from '@/platform/device';
import { encrypted, type LeaveQuestion, showInAppBrowser } from '@/platform/inAppBrowser';
import { openOutside } from '@/platform/links';
import { useOwnPages } from './ownPages';
import { useFrameBack } from './useFrameBack';
import styles from './WebPage.module.css';

interface WebPageProps {
  url: string;
  /**
   * What the bar of the web view says, and what it asks before it closes. Only for phones, where it lies over the
   * screen.
   */
  title?: string;
  question?: LeaveQuestion;
  /**
   * Called for a back press at the first page. Before that, back presses lead through the pages visited. Without this
   * function, a back press closes the screen at once.
   */
  onFirstPage?: () => void;
}

/**
 * A web page as the content of a screen. A phone shows it in a web view over the app, a browser in a frame that can't
 * reach the app.
 */
export function WebPage({ url, title, question, onFirstPage }: WebPageProps) {
  const isReady = useOwnPages(url);
  if (!isWebAddress(url)) {
    const text = label('app_str_link_not_opened', 'This link can’t be opened.');
    return <Notice picture={<Unlink size={48} strokeWidth={1.4} />} text={text} />;
  }
  if (!isReady) return <Loading />;
  if (isPhone) return <PhonePage url={url} title={title} question={question} back={onFirstPage ? 'turns' : 'closes'} />;
  return (
    <>
      {onFirstPage && <FrameBack onFirstPage={onFirstPage} />}
      <FramedPage url={url} />
    </>
  );
}

function FrameBack({ onFirstPage }: { onFirstPage: () => void }) {
  useFrameBack(onFirstPage);
  return null;
}

function OpenOutside({ url }: { url: string }) {
  return (
    <button type="button" className={styles.outside} onClick={() => void openOutside(url)}>
      <ExternalLink size={18} />
      {label('app_str_open_in_browser', 'Open in browser')}
    </button>
  );
}

function PhonePage({
  url,
  ...options
}: Pick<WebPageProps, 'url' | 'title' | 'question'> & { back: 'turns' | 'closes' }) {
  const close = useClose();
  const [failed, setFailed] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is shown once for each address
  useEffect(() => {
    showInAppBrowser(url, { ...options, pageQuestion: pageQuestion() }).then(
      () => close(),
      () => setFailed(true),
    );
  }, [url]);
  return <div className={styles.note}>{failed ? <OpenOutside url={url} /> : <Spinner />}</div>;
}

const ALLOWED = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/**
 * Returns what a framed page may do. Other pages need their origin to work at all, but with it our own could reach the
 * app.
 */
const sandboxFor = (url: string) =>
  new URL(url).origin === location.origin ? ALLOWED : `${ALLOWED} allow-same-origin`;

const Loading = () => (
  <div className={styles.loading}>
    <Spinner />
  </div>
);

function FramedPage({ url }: { url: string }) {
  const [loading, setLoading] = useState(true);
  const frame = useRef<HTMLIFrameElement>(null);
  const src = encrypted(url);
  function loadAnew(): void {
    setLoading(true);
    // Replaces the page in the history, so that a back press doesn't lead to the same page again.
    frame.current!.contentWindow?.location.replace(src);
  }
  return (
    <>
      {loading && <Loading />}
      <iframe
        ref={frame}
        className={styles.frame}
        title={url}
        src={src}
        sandbox={sandboxFor(src)}
        referrerPolicy="no-referrer"
        onLoad={() => setLoading(false)}
      />
      <div className={styles.help}>
        <IconButton name={label('app_str_load_anew', 'Load again')} onClick={loadAnew}>
          <RotateCw size={20} />
        </IconButton>
        <span>{label('app_str_page_stays_empty', 'Page stays empty?')}</span>
        <OpenOutside url={url} />
      </div>
    </>
  );
}
