import { expect, test, vi } from 'vitest';
import { showInAppBrowser } from './inAppBrowser';
import { openPayPage } from './payPage';

const browser = vi.hoisted(() => ({
  openWebView: vi.fn(async (_: object) => ({ id: 'page' })),
  addListener: vi.fn(async (_: string, _told: (event: object) => void) => ({ remove: async () => {} })),
}));
vi.stubGlobal('location', { origin: 'https://localhost' });
vi.mock('./device', () => ({ isPhone: true, isIOS: false }));
vi.mock('@capgo/inappbrowser', () => ({
  InAppBrowser: browser,
  ToolBarType: { COMPACT: 'compact', NAVIGATION: 'navigation' },
}));

/** Waits until a page opens. Returns the plugin's options, and a function that reports a closed page. */
async function opened() {
  await vi.waitFor(() => expect(browser.openWebView).toHaveBeenCalled());
  const tellClosed = browser.addListener.mock.calls.findLast(([event]) => event === 'closeEvent')![1];
  const options = browser.openWebView.mock.lastCall![0];
  browser.openWebView.mockClear();
  return { options, tellClosed };
}

test('a payment is left after a question only, and its pages never turn back', async () => {
  const question = { text: 'Cancel this payment?', yes: 'Continue', no: 'Cancel' };
  const { ended } = openPayPage('https://pay.example/7', { title: 'Payment', question, endings: [] })!;
  const { options, tellClosed } = await opened();
  expect(options).toMatchObject({
    // With "navigation", Android's back button would turn pages back.
    toolbarType: 'compact',
    activeNativeNavigationForWebview: false,
    closeModal: true,
    closeModalTitle: 'Payment',
    closeModalDescription: 'Cancel this payment?',
  });

  const left = vi.fn();
  void ended.then(left);
  // A window of the bank, which the gateway's page has opened.
  tellClosed({ id: 'window', url: '' });
  await new Promise((done) => setTimeout(done));
  expect(left).not.toHaveBeenCalled();
  tellClosed({ id: 'page', url: '' });
  expect(await ended).toBe('left');
});

test('a phone loads pages over an encrypted line, under the address that the member has tapped', async () => {
  void showInAppBrowser('http://club.example/plan');
  const { options } = await opened();
  expect(options).toMatchObject({ url: 'https://club.example/plan', title: 'http://club.example/plan' });
});
