/** Shows a web page over the app, in the phone's own browser view; settles when the member has closed it. */
export async function showInAppBrowser(url: string): Promise<void> {
  const { Browser } = await import('@capacitor/browser');
  let closed = () => {};
  const finished = new Promise<void>((resolve) => {
    closed = resolve;
  });
  const listener = await Browser.addListener('browserFinished', closed);
  try {
    await Browser.open({ url });
    await finished;
  } finally {
    await listener.remove();
  }
}
