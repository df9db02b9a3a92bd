const PLUGIN = 'node_modules/@capgo/inappbrowser';

export const android = {
  [`${PLUGIN}/android/src/main/java/ee/forgr/capacitor_inappbrowser/WebViewDialog.java`]: [
    // Without this, any page gets the position, and the camera too if the app has it. Other apps can have this one open
    // any page.
    [
      `this.capacitorWebView = capacitorWebView;
    }`,
      `this.capacitorWebView = capacitorWebView;
        if (options.getPluginCall() != null) asks = options.getPluginCall().getObject("asks", new JSObject());
    }

    /** The words for questions, also for windows that a page opens: these have no call of their own. */
    private static JSObject asks = new JSObject();

    /** Asks the member whether a page may have what it wants; it doesn't get what there is no word for. */
    private void ask(Uri page, String[] wanted, java.util.function.Consumer<Boolean> answer) {
        List<String> names = new java.util.ArrayList<>();
        for (String one : wanted) if (asks.has(one)) names.add(asks.optString(one));
        if (names.size() < wanted.length) {
            answer.accept(false);
            return;
        }
        new AlertDialog.Builder(_context)
            .setTitle(asks.optString("question"))
            .setMessage(page.getHost() + ": " + TextUtils.join(", ", names))
            .setPositiveButton(asks.optString("yes"), (dialog, which) -> answer.accept(true))
            .setNegativeButton(asks.optString("no"), (dialog, which) -> answer.accept(false))
            .setOnCancelListener((dialog) -> answer.accept(false))
            .show();
    }`,
    ],
    [
      'public void onPermissionRequest(final PermissionRequest request) {',
      `public void onPermissionRequest(final PermissionRequest request) {
                    ask(request.getOrigin(), request.getResources(), (allowed) -> {
                        if (allowed) handOver(request);
                        else request.deny();
                    });
                }

                private void handOver(final PermissionRequest request) {`,
    ],
    [
      'callback.invoke(origin, true, false);',
      `ask(Uri.parse(origin), new String[] { "place" }, (allowed) -> {
                        if (!allowed) callback.invoke(origin, false, false);
                        // The app itself may not have it yet. Where it has, nobody is asked again.
                        else ((androidx.activity.ComponentActivity) activity).getActivityResultRegistry()
                            .register("place", new ActivityResultContracts.RequestPermission(), (given) ->
                                callback.invoke(origin, given, false)
                            )
                            .launch(android.Manifest.permission.ACCESS_COARSE_LOCATION);
                    });`,
    ],
    // Without this, a link in a page could start any part of any app. A link to a part that may not be started would
    // end this app.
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
    // Without this, the phone's back button closes the page, and doesn't ask first as the close button does.
    [
      `String currentUrl = getUrl();
            _options.getCallbacks().closeEvent(currentUrl);
            super.onBackPressed();`,
      '_toolbar.findViewById(R.id.closeButton).performClick();',
    ],
  ],
  // Without this, only cookies are removed, and the next member finds what else pages have stored. The app's own data
  // stays.
  [`${PLUGIN}/android/src/main/java/ee/forgr/capacitor_inappbrowser/InAppBrowserPlugin.java`]: [
    [
      `public void clearAllCookies(PluginCall call) {
`,
      `public void clearAllCookies(PluginCall call) {
        android.webkit.WebStorage storage = android.webkit.WebStorage.getInstance();
        getActivity().runOnUiThread(() -> storage.getOrigins((origins) -> {
            for (Object origin : origins.keySet()) {
                if (!origin.toString().contains("//localhost")) storage.deleteOrigin(origin.toString());
            }
        }));
`,
    ],
  ],
};

export const ios = {
  [`${PLUGIN}/ios/Sources/InAppBrowserPlugin/InAppBrowserPlugin.swift`]: [
    [
      `let dataTypes = Set([WKWebsiteDataTypeCookies])
            let group = DispatchGroup()
            for dataStore in dataStores {
`,
      `let dataTypes = Set([WKWebsiteDataTypeCookies])
            let group = DispatchGroup()
            for dataStore in dataStores {
                let stored = WKWebsiteDataStore.allWebsiteDataTypes()
                group.enter()
                dataStore.fetchDataRecords(ofTypes: stored) { records in
                    let others = records.filter { $0.displayName != "localhost" }
                    dataStore.removeData(ofTypes: stored, for: others) { group.leave() }
                }
`,
    ],
  ],
  [`${PLUGIN}/ios/Sources/InAppBrowserPlugin/WKWebViewController.swift`]: [
    // With `.prompt`, the system asks the member, and names the page's host.
    ['decisionHandler(.grant)', 'decisionHandler(.prompt)'],
  ],
};
