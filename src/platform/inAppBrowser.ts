/** Asked when the member closes the page. */
export interface LeaveQuestion {
  text: string;
  yes: string;
  no: string;
}

interface InAppBrowserOptions {
  /** Stands in the bar; the page's address, unless it is told. */
  title?: string;
  question?: LeaveQuestion;
  /** Gets every address that the page moves to. Once it says true, the page closes. */
  reached?: (address: string) => boolean;
}

/** Shows a web page over the app, in a web view of the phone; settles when it has closed. */
export async function showInAppBrowser(url: string, { title = url, question, reached }: InAppBrowserOptions = {}) {
  const { InAppBrowser, ToolBarType } = await import('@capgo/inappbrowser');
  let closed = () => {};
  const finished = new Promise<void>((resolve) => {
    closed = resolve;
  });
  const listeners = [
    await InAppBrowser.addListener('closeEvent', () => closed()),
    await InAppBrowser.addListener('urlChangeEvent', ({ url }) => {
      if (reached?.(url)) void InAppBrowser.close();
    }),
  ];
  try {
    await InAppBrowser.openWebView({
      url,
      title,
      toolbarType: ToolBarType.NAVIGATION,
      activeNativeNavigationForWebview: true,
      showReloadButton: true,
      ...(question && {
        closeModal: true,
        closeModalTitle: question.text,
        closeModalOk: question.yes,
        closeModalCancel: question.no,
      }),
    });
    await finished;
  } finally {
    for (const listener of listeners) await listener.remove();
  }
}
