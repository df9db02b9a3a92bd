import { ExternalLink, Unlink } from 'lucide-react';
import { type ReactNode, useEffect, useState } from 'react';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { Notice } from '@/components/Notice';
import { BackButton } from '@/components/Screen';
import { Spinner } from '@/components/Spinner';
import { label } from '@/core/LanguageLabels';
import { Styles } from '@/core/Styles';
import { isWebAddress } from '@/core/webAddress';
import { useClose } from '@/navigation/hooks';
import { showDialog } from '@/navigation/RouteGenerator';
import { isPhone } from '@/platform/device';
import { showInAppBrowser } from '@/platform/inAppBrowser';
import { openOutside } from '@/platform/links';
import styles from './LinkWebview.module.css';
import { useFrameBack } from './useFrameBack';

/** A web page inside the app. A phone shows it in its own browser view, a browser in a frame that can't reach the app. */
export function LinkWebview({ url }: { url: string }) {
  return (
    <>
      <header className={styles.bar}>
        <BackButton />
        <h1 style={Styles.smallTextBold()}>{url}</h1>
      </header>
      <main className={styles.page}>{page(url)}</main>
    </>
  );
}

function page(url: string): ReactNode {
  if (!isWebAddress(url)) {
    const text = label('app_str_link_not_opened', 'This link can’t be opened.');
    return <Notice picture={<Unlink size={48} strokeWidth={1.4} />} text={text} />;
  }
  return isPhone ? <PhonePage url={url} /> : <FramedPage url={url} />;
}

function OpenOutside({ url }: { url: string }) {
  return (
    <button type="button" className={styles.outside} onClick={() => void openOutside(url)}>
      <ExternalLink size={18} />
      {label('app_str_open_in_browser', 'Open in browser')}
    </button>
  );
}

function PhonePage({ url }: { url: string }) {
  const close = useClose();
  const [failed, setFailed] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page is shown once for each address
  useEffect(() => {
    showInAppBrowser(url).then(
      () => close(),
      () => setFailed(true),
    );
  }, [url]);
  return <div className={styles.note}>{failed ? <OpenOutside url={url} /> : <Spinner />}</div>;
}

/** Without this a page of our own origin would stand in the app itself; others need it to work at all. */
const sandboxFor = (url: string) =>
  `allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox${
    new URL(url).origin === location.origin ? '' : ' allow-same-origin'
  }`;

function FramedPage({ url }: { url: string }) {
  const close = useClose();
  const [loading, setLoading] = useState(true);
  useFrameBack(() => {
    const closeDialog = showDialog(
      <AlertDialog
        title={label('app_str_want_to_exit', 'Do you want to exit')}
        actions={[
          { text: label('app_str_no', 'No'), run: () => closeDialog() },
          {
            text: label('app_str_yes', 'Yes'),
            run: () => {
              closeDialog();
              close();
            },
          },
        ]}
      />,
    );
  });
  return (
    <>
      {loading && (
        <div className={styles.loading}>
          <Spinner />
        </div>
      )}
      <iframe
        className={styles.frame}
        title={url}
        src={url}
        sandbox={sandboxFor(url)}
        referrerPolicy="no-referrer"
        onLoad={() => setLoading(false)}
      />
      <div className={styles.help}>
        <span>{label('app_str_page_stays_empty', 'Page stays empty?')}</span>
        <OpenOutside url={url} />
      </div>
    </>
  );
}
