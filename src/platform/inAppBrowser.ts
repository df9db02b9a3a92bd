import { isPhone } from './device';

/** Asked when the member closes the page. */
export interface LeaveQuestion {
  /** Stands above the text. */
  title?: string;
  text: string;
  yes: string;
  no: string;
}

/** Asked when a web page wants something of the phone, under the page's host and the names of what it wants. */
export interface PageQuestion {
  text: string;
  yes: string;
  no: string;
  place: string;
  camera: string;
  microphone: string;
}

interface InAppBrowserOptions {
  /** Stands in the bar; the page's address, unless it is told. */
  title?: string;
  question?: LeaveQuestion;
  /** Without it, Android gives pages nothing. An iPhone asks by itself. */
  pageQuestion?: PageQuestion;
  /** What the phone's own way back does: it closes the page, or `turns` its pages back and closes the first one. */
  back?: 'closes' | 'turns';
  /** Gets every address that the page moves to. Once it says true, the page closes. */
  reached?: (address: string) => boolean;
}

/** As the plugin's mend reads it: Android has names of its own for what pages ask for. */
const asksOf = ({ text, yes, no, place, camera, microphone }: PageQuestion) => ({
  question: text,
  yes,
  no,
  place,
  'android.webkit.resource.VIDEO_CAPTURE': camera,
  'android.webkit.resource.AUDIO_CAPTURE': microphone,
});

/** Phones and the app's own page load others over an encrypted line only. What the app itself comes from stays. */
export function encrypted(url: string): string {
  const address = new URL(url);
  if (address.origin === location.origin) return url;
  address.protocol = 'https:';
  return address.href;
}

/** Shows a web page over the app, in a web view of the phone; settles when it has closed. */
export async function showInAppBrowser(
  url: string,
  { title = url, question, pageQuestion, back = 'closes', reached }: InAppBrowserOptions = {},
) {
  const { InAppBrowser, ToolBarType } = await import('@capgo/inappbrowser');
  let closed = () => {};
  const finished = new Promise<void>((resolve) => {
    closed = resolve;
  });
  let shown: string | undefined;
  const gone = new Set<string | undefined>();
  const listeners = [
    // Windows that the page itself has opened close by themselves.
    await InAppBrowser.addListener('closeEvent', ({ id = shown }) => {
      gone.add(id);
      if (id === shown) closed();
    }),
    await InAppBrowser.addListener('urlChangeEvent', ({ url }) => {
      if (reached?.(url)) void InAppBrowser.close();
    }),
  ];
  try {
    const { id } = await InAppBrowser.openWebView({
      url: encrypted(url),
      title,
      // With the other one, Android turns pages back.
      toolbarType: back === 'closes' ? ToolBarType.COMPACT : ToolBarType.NAVIGATION,
      activeNativeNavigationForWebview: back === 'turns',
      showReloadButton: true,
      ...(pageQuestion && { asks: asksOf(pageQuestion) }),
      ...(question && {
        closeModal: true,
        closeModalTitle: question.title ?? question.text,
        // Without one, it would ask in words of its own.
        closeModalDescription: question.title ? question.text : '',
        closeModalOk: question.yes,
        closeModalCancel: question.no,
      }),
    });
    shown = id;
    // It may have reached its end before the phone told which one it is.
    if (gone.has(id)) closed();
    await finished;
  } finally {
    for (const listener of listeners) await listener.remove();
  }
}

/** Ends what web pages know of the member, such as a sign-in there: a phone keeps it for whoever opens them next. */
export async function forgetWebPages(): Promise<void> {
  if (!isPhone) return;
  const { InAppBrowser } = await import('@capgo/inappbrowser');
  await InAppBrowser.clearAllCookies();
  await InAppBrowser.clearCache();
}
