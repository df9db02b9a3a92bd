import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  realpathSync,
  rmSync,
  symlinkSync,
  unlinkSync,
  writeFileSync,
} from 'node:fs';
import { dirname, relative } from 'node:path';
import { installPackages, npx, run } from './install.mjs';
import { lastWords, sampleWords } from './phoneLastWords.mjs';
import { mendPlugins } from './pluginMends.mjs';

// Makes the native project for a phone from the app, from `phone/` and from packages that only this script needs. Their
// tools want Node.js 22. If that is missing, it comes as a package for this very system: the usual package has an
// install script, which npm no longer runs.
const [platform, option] = process.argv.slice(2);
if (!['android', 'ios'].includes(platform) || ![undefined, '--sample'].includes(option)) {
  process.stderr.write(
    'Name the phone: npm run phone android, or ios. With sample data: npm run phone android -- --sample\n',
  );
  process.exit(1);
}
/** With `--sample`, the phone loads the app from the running `npm start`, with the sample data. */
const isSample = option === '--sample';
installPackages();
const packages = ['@capacitor/cli@8', `@capacitor/${platform}@8`, '@capacitor/assets@4', 'plist@3'];
// A Node.js that the last run has installed doesn't count: npm finds it first, but would remove it here.
const isNewEnough = Number.parseInt(process.versions.node, 10) >= 22 && !process.execPath.includes('node_modules');
const newerNode = `node-${process.platform === 'win32' ? 'win' : process.platform}-${process.arch}`;
if (!isNewEnough) packages.push(`${newerNode}@24`);
// Only errors are shown: npm's warnings are about the tools' own packages.
run('npm', ['install', '--no-save', '--no-audit', '--no-fund', '--loglevel=error', ...packages], {
  shell: process.platform === 'win32',
});
// `npm start` goes on serving the folder that is built here, with these pages.
if (isSample) process.env.DEVELOPER_PAGES = 'on';
npx('vite', 'build', '--logLevel', 'warn', '--outDir', 'dist');
const node = isNewEnough ? process.execPath : `node_modules/${newerNode}/bin/node`;
const tool = (file, ...args) => run(node, [`node_modules/${file}`, ...args]);
const capacitor = (...args) => tool('@capacitor/cli/bin/capacitor', ...args);
if (!existsSync(platform)) capacitor('add', platform);

const read = (file) => readFileSync(file, 'utf8');
const readJson = (file) => JSON.parse(read(file));
/** Writes a file, unless it already has this content. */
function write(file, content) {
  if (existsSync(file) && read(file) === content) return;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}
const edit = (file, change) => write(file, change(read(file)));

const { loadEnv } = await import('vite');
const env = loadEnv('production', process.cwd(), 'VITE_');
const { version } = readJson('package.json');
const { appId, plugins } = readJson('capacitor.config.json');
const { background_color: background } = readJson('public/manifest.webmanifest');
const build = process.env.BUILD_NUMBER ?? '1';
/** The name of Firebase's file, which push messages need, and its folder in the project. */
const [firebase, place] =
  platform === 'android' ? ['google-services.json', 'android/app'] : ['GoogleService-Info.plist', 'ios/App/App'];
const hasFirebase = existsSync(firebase);
/** The addresses of the club's links, which open the app. */
const links = [env.VITE_SHARE_URL, env.VITE_SHORT_LINK_SERVICE]
  .filter((address) => address?.startsWith('https:'))
  .map((address) => new URL(address));

const linkFilter = ({ host, pathname }) => `            <intent-filter android:autoVerify="true">
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data android:scheme="https" android:host="${host}" android:pathPrefix="${pathname}" />
            </intent-filter>
`;
const values = {
  BACKGROUND: background,
  ACCENT: plugins.LocalNotifications.iconColor,
  LINK_FILTERS: links.map(linkFilter).join(''),
};
const pictures = 'node_modules/.phone';
mkdirSync(pictures, { recursive: true });
copyFileSync('public/assets/pexon/image/app_logo_maskable.svg', `${pictures}/logo.svg`);
const look = [
  ...['icon', 'splash'].flatMap((of) => ['', 'Dark'].flatMap((mode) => [`--${of}BackgroundColor${mode}`, background])),
  // Otherwise the logo is tiny on an iPhone's first screen, whose picture is a large square.
  ...(platform === 'ios' ? ['--logoSplashTargetWidth', '1000'] : []),
];
tool('@capacitor/assets/bin/capacitor-assets', 'generate', `--${platform}`, '--assetPath', pictures, ...look);

for (const entry of readdirSync(`phone/${platform}`, { recursive: true, withFileTypes: true })) {
  if (!entry.isFile()) continue;
  const file = `${entry.parentPath}/${entry.name}`.replaceAll('\\', '/');
  write(
    file.replace('phone/', ''),
    read(file).replace(/{{(\w+)}}/g, (_, name) => values[name]),
  );
}

if (hasFirebase) copyFileSync(firebase, `${place}/${firebase}`);
mendPlugins(platform);

if (platform === 'android') {
  edit('android/app/build.gradle', (gradle) =>
    gradle.replace(/versionCode .*/, `versionCode ${build}`).replace(/versionName .*/, `versionName "${version}"`),
  );
} else {
  // biome-ignore lint/correctness/noUndeclaredDependencies: installed above
  const { default: plist } = await import('plist');
  const club = plist.parse(read('phone/Info.plist'));
  // Google's sign-in and the share extension return to the app by these schemes.
  const schemes = [appId, env.VITE_GOOGLE_CLIENT_ID_IOS?.split('.').reverse().join('.')].filter(Boolean);
  const CFBundleURLTypes = schemes.map((scheme) => ({ CFBundleURLSchemes: [scheme] }));
  edit('ios/App/App/Info.plist', (info) => `${plist.build({ ...plist.parse(info), ...club, CFBundleURLTypes })}\n`);
  const rights = 'ios/App/App/App.entitlements';
  const entitlements = {
    // Xcode has added the share extension's group.
    ...(existsSync(rights) && plist.parse(read(rights))),
    // Xcode writes the same, and replaces it by the store's value when it packs a release.
    'aps-environment': 'development',
    'com.apple.developer.applesignin': ['Default'],
    'com.apple.developer.associated-domains': links.map(({ host }) => `applinks:${host}`),
  };
  write(rights, `${plist.build(entitlements)}\n`);

  edit('ios/App/App/AppDelegate.swift', (code) =>
    code.includes('didRegisterForRemoteNotifications')
      ? code
      : code.replace(/}\s*$/, `${read('phone/AppDelegate.swift')}}\n`),
  );
  const settings = {
    MARKETING_VERSION: version,
    CURRENT_PROJECT_VERSION: build,
    // The oldest iOS whose web view has everything that the app uses.
    IPHONEOS_DEPLOYMENT_TARGET: '16.4',
    TARGETED_DEVICE_FAMILY: '1',
  };
  const copied = ['PrivacyInfo.xcprivacy', ...(hasFirebase ? [firebase] : [])];
  edit('ios/App/App.xcodeproj/project.pbxproj', (project) => {
    let text = project;
    for (const [name, value] of Object.entries(settings)) {
      text = text.replace(new RegExp(`\\b${name} = .*;`, 'g'), `${name} = ${value};`);
    }
    // Done only once: the share extension, which may be added later, has rights of its own.
    if (!text.includes('App/App.entitlements')) {
      text = text.replace(/^(\t+)INFOPLIST_FILE = .*$/gm, '$&\n$1CODE_SIGN_ENTITLEMENTS = App/App.entitlements;');
    }
    // Only listed files are copied into the app. So each of these is listed wherever `config.xml` is.
    for (const [index, file] of copied.entries()) {
      if (text.includes(file)) continue;
      const entry = (line) => line.replaceAll('config.xml', file).replaceAll('2FAD976', `2FAD97${'AB'[index]}`);
      text = text.replace(/^.*config\.xml.*$/gm, (line) => `${line}\n${entry(line)}`);
    }
    return text;
  });
}

capacitor('sync', platform);
edit(`${platform === 'android' ? 'android/app/src/main/assets' : 'ios/App/App'}/capacitor.config.json`, (config) => {
  // The colour shows until the app has drawn something.
  const native = { ...JSON.parse(config), backgroundColor: background };
  if (isSample) native.server = { url: 'http://localhost:4173', cleartext: true };
  // `server` names a page for old versions of Android. An iPhone would show it whenever a page stops loading, as at a
  // reload.
  else if (platform === 'ios') delete native.server;
  return JSON.stringify(native, null, 2);
});
if (isSample && platform === 'android') {
  // Allows plain http, as Capacitor does to load the app from a developer's computer. Its next run undoes this.
  edit('android/capacitor-cordova-android-plugins/src/main/AndroidManifest.xml', (manifest) =>
    manifest.replace('<application', '$& android:usesCleartextTraffic="true"'),
  );
}
if (platform === 'ios') {
  // Removes the template's pictures, which the club's have replaced.
  const splash = 'ios/App/App/Assets.xcassets/Splash.imageset';
  for (const name of readdirSync(splash)) if (name.startsWith('splash-')) rmSync(`${splash}/${name}`);
  // Makes the links relative: absolute ones would lead nowhere once the project is moved.
  const linked = 'ios/App/CapApp-SPM/symlinks';
  for (const name of readdirSync(linked)) {
    const link = `${linked}/${name}`;
    const target = relative(realpathSync(linked), realpathSync(link));
    unlinkSync(link);
    symlinkSync(target, link);
  }
}

const words = isSample ? sampleWords(platform) : lastWords(platform, env, firebase);
process.stdout.write(`\n${words}\n`);
