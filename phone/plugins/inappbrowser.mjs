const PLUGIN = 'node_modules/@capgo/inappbrowser';

export const android = {
  [`${PLUGIN}/android/src/main/java/ee/forgr/capacitor_inappbrowser/WebViewDialog.java`]: [
    // A page could start any part of any app, and end this one by asking for what may not be started.
    [
      'intent = Intent.parseUri(url, Intent.URI_INTENT_SCHEME);',
      `intent = Intent.parseUri(url, Intent.URI_INTENT_SCHEME);
                                intent.addCategory(Intent.CATEGORY_BROWSABLE);
                                intent.setComponent(null);
                                intent.setSelector(null);`,
    ],
    [
      `} catch (ActivityNotFoundException e) {
                            Log.w("InAppBrowser", "No handler`,
      `} catch (RuntimeException e) {
                            Log.w("InAppBrowser", "No handler`,
    ],
    // The phone's way back closed the page without the question that the close button asks.
    [
      `String currentUrl = getUrl();
            _options.getCallbacks().closeEvent(currentUrl);
            super.onBackPressed();`,
      '_toolbar.findViewById(R.id.closeButton).performClick();',
    ],
  ],
};
