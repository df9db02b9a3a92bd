import { expect, test, vi } from 'vitest';
import { showInAppBrowser } from './inAppBrowser';
import { openPayPage } from './payPage';

const browser = vi.hoisted(() => ({
  openWebView: vi.fn(async (_: object) => ({ id: 'page' })),
  addListener: async () => ({ remove: async () => {} }),
}));
vi.stubGlobal('location', { origin: 'https://localhost' });
vi.mock('./device', () => ({ isPhone: true, isIOS: false }));
vi.mock('@capgo/inappbrowser', () => ({
  InAppBrowser: browser,
  ToolBarType: { COMPACT: 'compact', NAVIGATION: 'navigation' },
}));

/** What the plugin is asked for. */
async function opened() {
  await vi.waitFor(() => expect(browser.openWebView).toHaveBeenCalled());
  const options = browser.openWebView.mock.lastCall![0];
  browser.openWebView.mockClear();
  return options;
}

test('a payment is left after a question only, and its pages never turn back', async () => {
  const question = { text: 'Cancel this payment?', yes: 'Continue', no: 'Cancel' };
  openPayPage('https://pay.example/7', { title: 'Payment', question, endings: [] });
  const options = await opened();
  expect(options).toMatchObject({
    // With "navigation", Android turns pages back.
    toolbarType: 'compact',
    activeNativeNavigationForWebview: false,
    closeModal: true,
    closeModalTitle: 'Payment',
    closeModalDescription: 'Cancel this payment?',
  });
});

test('a phone loads pages over an encrypted line, under the address that the member has tapped', async () => {
  void showInAppBrowser('http://club.example/plan');
  const options = await opened();
  expect(options).toMatchObject({ url: 'https://club.example/plan', title: 'http://club.example/plan' });
});
