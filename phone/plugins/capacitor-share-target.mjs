const PLUGIN = 'node_modules/@capgo/capacitor-share-target';

export const android = {
  [`${PLUGIN}/android/src/main/java/app/capgo/sharetarget/CapacitorShareTargetPlugin.java`]: [
    // Any app can share a file and choose its name: "../../shared_prefs/…" would take the place of one of this app's, and
    // the second of two with one name that of the first.
    ['new File(cacheDir, fileName)', 'File.createTempFile("shared", null, cacheDir)'],
  ],
};
