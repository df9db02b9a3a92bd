const PLUGIN = 'node_modules/@capgo/capacitor-share-target';

export const android = {
  [`${PLUGIN}/android/src/main/java/app/capgo/sharetarget/CapacitorShareTargetPlugin.java`]: [
    // Any app can share a file and choose its name. "../../shared_prefs/…" would replace one of this app's own files,
    // and a second file with the same name would replace the first.
    ['new File(cacheDir, fileName)', 'File.createTempFile("shared", null, cacheDir)'],
    [
      `        super.load();
        handleIntent(getActivity().getIntent());
`,
      `        super.load();
        // What launched the app comes to handleOnNewIntent as well.
`,
    ],
    [
      `        super.handleOnNewIntent(intent);
        handleIntent(intent);
`,
      `        super.handleOnNewIntent(intent);
        // A photo may have to come from the net first, and the app would stand still meanwhile.
        new Thread(() -> handleIntent(intent)).start();
`,
    ],
    [
      '                notifyListeners("shareReceived", shareData, true);',
      `                // On the thread that adds listeners: the first one misses nothing of what is kept for it.
                getBridge().execute(() -> notifyListeners("shareReceived", shareData, true));`,
    ],
    // A file that can't be read is reported with an empty address, so that the member hears of it.
    [
      `    private JSObject getFileData(Uri uri) {
        try {
            JSObject fileData = new JSObject();

`,
      `    /** Any app can share an address that only this one may read, such as that of a member's papers. */
    private boolean isFromOtherApp(Uri uri) {
        String authority = uri.getAuthority();
        if (!"content".equals(uri.getScheme()) || authority == null) {
            return false;
        }
        // A user's number may stand before it.
        String name = authority.substring(authority.lastIndexOf('@') + 1);
        android.content.pm.ProviderInfo provider = getContext().getPackageManager().resolveContentProvider(name, 0);
        return provider == null || !getContext().getPackageName().equals(provider.packageName);
    }

    private JSObject getFileData(Uri uri) {
        JSObject fileData = new JSObject();
        fileData.put("uri", "");
        try {
            if (!isFromOtherApp(uri)) {
                return fileData;
            }

`,
    ],
    ['filePath != null ? filePath : uri.toString()', 'filePath != null ? filePath : ""'],
    [
      `"Error getting file data for URI: " + uri, e);
            return null;`,
      `"Error getting file data for URI: " + uri, e);
            return fileData;`,
    ],
  ],
};
