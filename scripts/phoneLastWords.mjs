import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

const OPEN = {
  android: 'open the folder android/ in Android Studio',
  ios: 'open ios/App/App.xcodeproj in Xcode',
};

/**
 * Whether an address works on a phone. It has to be complete, as there is no web site to complete it, and not plain
 * http.
 */
const isWhole = (address) => /^(?!http:)[a-z][a-z\d+.-]*:\/\//i.test(address);

/** Returns a line for each setting that is missing or wrong, and without which the app fails members somewhere. */
function stillToGive(platform, env, firebase) {
  const sample = parseEnv(readFileSync('.env', 'utf8'));
  // Settings of the other flavour stay out of the app.
  const names = Object.keys(sample).filter((name) => !name.endsWith('_1'));
  const addresses = names.filter((name) => !/_KEY|_(NUMBERS|CREDIT|HOSTS|ID|ID_IOS)$/.test(name));
  // A service without an address needs no key.
  const own = names.filter((name) => /_KEY|_NUMBERS$/.test(name) && env[name.replace('_KEY', '_URL')] !== '');
  return [
    !env.VITE_LIVE_API_URL && 'VITE_LIVE_API_URL: without it the app finds no back end.',
    !env.VITE_PAYMENT_SUCCESS_URL &&
      "VITE_PAYMENT_SUCCESS_URL: without it the app doesn't notice the end of a payment.",
    ...addresses.flatMap((name) => {
      const wrong = env[name].split(/\s+/).find((address) => address !== '' && !isWhole(address));
      return wrong ? `${name}: a whole address, with https:// in front. A phone can't reach "${wrong}".` : [];
    }),
    ...own
      .filter((name) => env[name] === sample[name])
      .map((name) => `${name}: still has the sample's value. Put your own there.`),
    platform === 'ios' &&
      !env.VITE_APP_STORE_2 &&
      "VITE_APP_STORE_2: the app's page in the store. Without it, an update that members must have locks them out.",
    !existsSync(firebase) && `${firebase}, beside package.json: without it there are no push messages.`,
    !process.env.BUILD_NUMBER &&
      `BUILD_NUMBER, as in "BUILD_NUMBER=7 npm run phone ${platform}": the store takes each number only once.`,
  ].filter(Boolean);
}

/** Returns what to do next with the project, and what it still lacks. */
export function lastWords(platform, env, firebase) {
  const missing = stillToGive(platform, env, firebase);
  if (missing.length === 0) {
    return `Nothing is missing. To run the app, or to sign it for the store, ${OPEN[platform]}.`;
  }
  return `Still missing (what begins with VITE_ goes into .env.local):
${missing.map((line) => `- ${line}`).join('\n')}

To try the app with the sample data first: npm run phone ${platform} -- --sample`;
}

const SAMPLE = 'The app in this project comes from `npm start`, with the sample data. Leave that running';

/** Returns what to do next with a project that uses the sample data. Only Android needs a command to reach that. */
export const sampleWords = (platform) =>
  platform === 'ios'
    ? `${SAMPLE},\nand ${OPEN.ios} to run the app.`
    : `${SAMPLE},\n${OPEN.android}, start an emulator, and before you run the app, lead it there:

  adb reverse tcp:4173 tcp:4173`;
