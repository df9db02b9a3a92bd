/*
 * Goes through the generated projects in stages, from cheap text searches to real parsing of the
 * XML files and the Xcode project. Either of the first two stages ends the process with code 1
 * before anything is installed. Paths are relative, so it has to start in the repository's root,
 * after both projects have been made.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { installDebian, run } from './install.mjs';
import { mended } from './pluginMends.mjs';

// Checks that the projects of `npm run phone` have what the app needs on a phone. Otherwise nobody would notice before
// the app crashes on a member's phone.
const NEEDED = {
  'android/app/src/main/AndroidManifest.xml': [
    'android.permission.CAMERA',
    'android.permission.ACCESS_COARSE_LOCATION',
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.READ_EXTERNAL_STORAGE',
    'android.permission.WRITE_EXTERNAL_STORAGE',
    'android.intent.action.SEND"',
    'android.intent.action.SEND_MULTIPLE',
    'android.intent.action.VIEW',
    'android:autoVerify="true"',
    'android:allowBackup="false"',
    'high_importance_channel',
    'android:taskAffinity=""',
  ],
  'android/app/src/main/java/club/pexon/zolt/MainActivity.java': ['FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY'],
  ...mended,
  'android/app/src/main/assets/capacitor.config.json': ['"CapacitorHttp"', '"SystemBars"'],
  'ios/App/App/Info.plist': [
    'NSCameraUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSLocationAlwaysAndWhenInUseUsageDescription',
    'NSCalendarsUsageDescription',
    'NSCalendarsWriteOnlyAccessUsageDescription',
    '<string>upi</string>',
    'CFBundleURLSchemes',
  ],
  'ios/App/App/App.entitlements': ['aps-environment', 'com.apple.developer.applesignin', '<string>applinks:'],
  'ios/App/App/AppDelegate.swift': ['capacitorDidRegisterForRemoteNotifications'],
  'ios/App/App.xcodeproj/project.pbxproj': [
    'PrivacyInfo.xcprivacy in Resources',
    'GoogleService-Info.plist in Resources',
    'CODE_SIGN_ENTITLEMENTS = App/',
  ],
};
/**
 * Entries are sought as plain text, so the closing quote in `SEND"` matters: without it,
 * SEND_MULTIPLE alone would satisfy the entry. All gaps are gathered into one report, but a file
 * that doesn't exist throws here at once.
 */
const missing = Object.entries(NEEDED).flatMap(([file, entries]) => {
  const content = readFileSync(file, 'utf8');
  return entries.filter((entry) => !content.includes(entry)).map((entry) => `${file}: ${entry}`);
});
if (missing.length > 0) {
  process.stderr.write(`The phone projects lack what the app needs:\n${missing.join('\n')}\n`);
  process.exit(1);
}

const configs = ['android/app/src/main/assets/capacitor.config.json', 'ios/App/App/capacitor.config.json'];
// A config without a server block passes, as does an empty url. One platform with a url is enough
// to stop.
if (configs.some((file) => JSON.parse(readFileSync(file, 'utf8')).server?.url)) {
  process.stderr.write('A phone project loads the sample data. Make it again, without --sample.\n');
  process.exit(1);
}

installDebian('libxml2-utils');
/**
 * The recursive listing gives paths relative to each folder, so the folder is put in front again.
 */
const files = ['android/app/src/main', 'ios/App/App'].flatMap((folder) =>
  readdirSync(folder, { recursive: true }).map((file) => `${folder}/${file}`),
);
run('xmllint', ['--noout', '--nonet', ...files.filter((file) => /\.(xml|plist|entitlements|xcprivacy)$/.test(file))]);

// A static import would be resolved before this installation runs, hence the dynamic one below.
// package.json stays unchanged.
run('npm', ['install', '--no-save', '--no-audit', '--no-fund', 'xcode@3']);
// biome-ignore lint/correctness/noUndeclaredDependencies: installed just now
const { default: xcode } = await import('xcode');
// The result isn't kept: what counts is that parseSync throws on a project file it can't parse.
xcode.project('ios/App/App.xcodeproj/project.pbxproj').parseSync();
