import { expect, test, vi } from 'vitest';
import { showInAppBrowser } from './inAppBrowser';
import { openPayPage } from './payPage';

const browser = vi.hoisted(() => ({ openWebView: vi.fn(), addListener: async () => ({ remove: async () => {} }) }));
vi.stubGlobal('location', { origin: 'https://localhost' });
vi.mock('./device', () => ({ isPhone: true, isIOS: false }));
vi.mock('@capgo/inappbrowser', () => ({
  InAppBrowser: browser,
  ToolBarType: { COMPACT: 'compact', NAVIGATION: 'navigation' },
}));

test('the phone’s way back leaves no payment unasked, and other pages at once', async () => {
  const question = { text: 'Cancel this payment?', yes: 'Continue', no: 'Cancel' };
  openPayPage('https://pay.example/7', { title: 'Payment', question, endings: [] });
  await vi.waitFor(() => expect(browser.openWebView).toHaveBeenCalled());
  expect(browser.openWebView).toHaveBeenLastCalledWith(
    expect.objectContaining({
      disableGoBackOnNativeApplication: true,
      closeModalTitle: 'Payment',
      closeModalDescription: 'Cancel this payment?',
    }),
  );

  void showInAppBrowser('http://club.example/privacy');
  await vi.waitFor(() => expect(browser.openWebView).toHaveBeenCalledTimes(2));
  const options = browser.openWebView.mock.lastCall![0];
  // Phones refuse to load others.
  expect(options.url).toBe('https://club.example/privacy');
  expect(options).toMatchObject({ activeNativeNavigationForWebview: false, disableGoBackOnNativeApplication: false });
  // With it, Android turns back pages first.
  expect(options.toolbarType).not.toBe('navigation');
});
