import { isPhone } from './device';

/** Asked when the member closes the page. */
export interface LeaveQuestion {
  /** Stands above the text. */
  title?: string;
  text: string;
  yes: string;
  no: string;
}

/**
 * Asked when a web page wants to know the position, or to use the camera or the microphone. The last three texts name
 * these.
 */
export interface PageQuestion {
  text: string;
  yes: string;
  no: string;
  place: string;
  camera: string;
  microphone: string;
}

interface InAppBrowserOptions {
  /** Stands in the bar. Without it, the page's address does. */
  title?: string;
  question?: LeaveQuestion;
  /** Without it, Android refuses pages the position, the camera and the microphone. An iPhone asks by itself. */
  pageQuestion?: PageQuestion;
  /**
   * What the phone's back button does: it closes the page, or turns back to the page before and closes only the first.
   */
  back?: 'closes' | 'turns';
  /** Gets each address that the page moves to. The page closes when this returns true. */
  reached?: (address: string) => boolean;
}

/** The question as `phone/plugins/inappbrowser.mjs` reads it, with Android's names for camera and microphone. */
const asksOf = ({ text, yes, no, place, camera, microphone }: PageQuestion) => ({
  question: text,
  yes,
  no,
  place,
  'android.webkit.resource.VIDEO_CAPTURE': camera,
  'android.webkit.resource.AUDIO_CAPTURE': microphone,
});

/** Turns http into https, which phones insist on. The app's own addresses stay. */
export function encrypted(url: string): string {
  const address = new URL(url);
  if (address.origin === location.origin) return url;
  address.protocol = 'https:';
  return address.href;
}

/** Shows a web page over the app on a phone, and waits until it is closed. */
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
    // Also called for windows that the page itself has opened. These don't count.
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
      // With `NAVIGATION`, Android's back button turns pages back.
      toolbarType: back === 'closes' ? ToolBarType.COMPACT : ToolBarType.NAVIGATION,
      activeNativeNavigationForWebview: back === 'turns',
      showReloadButton: true,
      ...(pageQuestion && { asks: asksOf(pageQuestion) }),
      ...(question && {
        closeModal: true,
        closeModalTitle: question.title ?? question.text,
        // Without a description, the plugin would ask in its own words.
        closeModalDescription: question.title ? question.text : '',
        closeModalOk: question.yes,
        closeModalCancel: question.no,
      }),
    });
    shown = id;
    // The page may have closed before its id was known.
    if (gone.has(id)) closed();
    await finished;
  } finally {
    for (const listener of listeners) await listener.remove();
  }
}

/** Removes the cookies and the cache of web pages. Otherwise the next member would still be signed in there. */
export async function forgetWebPages(): Promise<void> {
  if (!isPhone) return;
  const { InAppBrowser } = await import('@capgo/inappbrowser');
  await InAppBrowser.clearAllCookies();
  await InAppBrowser.clearCache();
}
