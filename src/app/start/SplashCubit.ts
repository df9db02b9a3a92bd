import { ApiClient, Apis } from '@/api/Apis';
import { succeeded } from '@/api/operation';
import {
  type GetAppUpdateStatus,
  getApiBaseUrl,
  getAppUpdateStatus,
  getLanguageLabels,
  type LanguageLabelsReply,
} from '@/api/start';
import { isLost, isOffline } from '@/api/transport';
import { Cubit } from '@/core/Cubit';
import { failureText } from '@/core/failures';
import { globals } from '@/core/globals';
import { LanguageLabels } from '@/core/LanguageLabels';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { settings } from '@/core/settings';
import { ErrorState, InitState, LoadingState } from '@/core/states';
import { withTimeout } from '@/platform/withTimeout';

export class AppUpdateState {
  readonly name = 'AppUpdateState';
  constructor(readonly model: GetAppUpdateStatus) {}
}
/** New texts are in use. */
export class LanguageState {
  readonly name = 'LanguageState';
  constructor(readonly model: LanguageLabelsReply) {}
}
/** The start can't go on, but Retry begins it again. */
export class StalledState {
  readonly name = 'StalledState';
  /** `reason` is null without a connection. */
  constructor(readonly reason: string | null) {}
}

export type SplashState = InitState | LoadingState | ErrorState | AppUpdateState | LanguageState | StalledState;

/**
 * Returns a base address that the app may use, with a "/" at its end. Null unless it is encrypted or on this computer.
 */
export function acceptableBaseUrl(answer: string): string | null {
  try {
    const url = new URL(answer);
    const isLocal = ['localhost', '127.0.0.1', '[::1]'].includes(url.hostname);
    if (url.protocol !== 'https:' && !(url.protocol === 'http:' && isLocal)) return null;
    return url.href.endsWith('/') ? url.href : `${url.href}/`;
  } catch {
    return null;
  }
}

/** Milliseconds to wait for the texts of all languages, which come in one large reply. */
const LABELS_PATIENCE = 5 * 60_000;
const MOST_TRIES = 10;
const BETWEEN_TRIES = 5000;

/** Fetches the texts of all languages, and tries again if the connection breaks. */
async function fetchLabels(triesLeft = MOST_TRIES): Promise<LanguageLabelsReply> {
  try {
    return await Apis.getApiClient().send({ ...getLanguageLabels, timeout: LABELS_PATIENCE });
  } catch (error) {
    if (!isOffline(error) || triesLeft <= 1) throw error;
    await new Promise((resolve) => setTimeout(resolve, BETWEEN_TRIES));
    return fetchLabels(triesLeft - 1);
  }
}

let labelsOnTheWay: Promise<LanguageLabelsReply> | undefined;

/** Returns the texts that are being fetched, even since an earlier start, or fetches them. */
function askForLabels(): Promise<LanguageLabelsReply> {
  labelsOnTheWay ??= fetchLabels().finally(() => {
    labelsOnTheWay = undefined;
  });
  return labelsOnTheWay;
}

/**
 * Asks the back end what the app needs to start, within `timeout` milliseconds for all of it. After a failure this
 * becomes `laterTimeout`: on a slow connection, the app would never start otherwise.
 */
export class SplashCubit extends Cubit<SplashState> {
  readonly #laterTimeout: number;
  #timeout: number;
  #deadline: number;
  #labels: Promise<LanguageLabelsReply> | undefined;
  #status: { address: string; reply: Promise<GetAppUpdateStatus> } | undefined;

  constructor(timeout = 12_000, laterTimeout = 30_000) {
    super(new InitState());
    this.#laterTimeout = laterTimeout;
    this.#timeout = timeout;
    this.#deadline = Date.now() + timeout;
  }

  /** Returns the operation with a timeout: this share of the time that is left. */
  #inTime<O extends { timeout?: number }>(operation: O, share: number): O {
    return { ...operation, timeout: Math.max(Math.round(share * (this.#deadline - Date.now())), 0) };
  }

  /**
   * Begins a start by asking for the base address of this version. Without a reply, the address of the last start is
   * used. If the reply names none, the built-in one is used.
   */
  async getApiBaseUrl(version: string): Promise<void> {
    this.#deadline = Date.now() + this.#timeout;
    this.#labels = undefined;
    this.emit(new LoadingState(true));
    const address = await Apis.getLiveApiClient()
      .send(this.#inTime(getApiBaseUrl, 1 / 3), { version })
      .then(
        (reply) => (succeeded(reply) ? acceptableBaseUrl(textOf(reply.data?.base_url)) : null),
        (error) => (isLost(error) ? Pref.getString(Pref.lastBaseUrl) : null),
      );
    if (!address) await Pref.setString(Pref.lastBaseUrl, '');
    globals.base_url = address || settings.liveApiUrl;
  }

  #askForStatus(address: string, appVersion: string, share: number): Promise<GetAppUpdateStatus> {
    return new ApiClient(address).send(this.#inTime(getAppUpdateStatus, share), { appVersion });
  }

  /**
   * Already asks the last start's back end for the status, while the base address is still being fetched: it seldom
   * changes.
   */
  async expectUpdateStatus(appVersion: string): Promise<void> {
    const address = await Pref.getString(Pref.lastBaseUrl);
    if (address === '') return;
    const reply = this.#askForStatus(address, appVersion, 1);
    reply.catch(() => {});
    this.#status = { address, reply };
  }

  async getAppUpdateStatus(appVersion: string): Promise<void> {
    this.emit(new LoadingState(true));
    const expected = this.#status;
    this.#status = undefined;
    const isTheirs = expected?.address === globals.base_url;
    const next = await (isTheirs ? expected.reply : this.#askForStatus(globals.base_url, appVersion, 2 / 3)).then(
      (reply) =>
        succeeded(reply) ? new AppUpdateState(reply) : new StalledState(textOf(reply.message) || failureText(null)),
      (error) => new StalledState(isOffline(error) ? null : failureText(error)),
    );
    if (next.name === 'StalledState') this.#timeout = this.#laterTimeout;
    // Only an address that has answered is used again without a connection.
    else await Pref.setString(Pref.lastBaseUrl, globals.base_url);
    this.emit(new LoadingState(false));
    this.emit(next);
  }

  /** Begins to fetch the texts early. The next `getLanguageLabels` waits for them. */
  expectLanguageLabels(): void {
    this.#labels = askForLabels();
    this.#labels.catch(() => {});
  }

  /**
   * Fetches the texts of this version, and waits for them until the time for the start is over. If they come later,
   * they are used from then on.
   */
  async getLanguageLabels(version: string): Promise<void> {
    this.emit(new LoadingState(true));
    const labels = this.#labels ?? askForLabels();
    this.#labels = undefined;
    await withTimeout(this.#deadline - Date.now(), this.#putInForce(labels, version));
    this.emit(new LoadingState(false));
  }

  async #putInForce(labels: Promise<LanguageLabelsReply>, version: string): Promise<void> {
    try {
      const reply = await labels;
      if (succeeded(reply) && reply.data) {
        await LanguageLabels.store(reply.data, version);
        this.emit(new LanguageState(reply));
      } else {
        this.emit(new ErrorState(textOf(reply.message) || failureText(null)));
      }
    } catch (error) {
      this.emit(new ErrorState(failureText(error)));
    }
  }
}
