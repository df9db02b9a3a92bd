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
/** New label sets are in force. */
export class LanguageState {
  readonly name = 'LanguageState';
  constructor(readonly model: LanguageLabelsReply) {}
}
/** The start can't go on; it can be tried again from the question for the base address. */
export class StalledState {
  readonly name = 'StalledState';
  /** `reason` is null when there is no connection. */
  constructor(readonly reason: string | null) {}
}

export type SplashState = InitState | LoadingState | ErrorState | AppUpdateState | LanguageState | StalledState;

/** A base address that the app may be sent to: absolute, and encrypted unless it is this very machine. */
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

/** Milliseconds for the label sets of all languages, which come in one large reply. */
const LABELS_PATIENCE = 5 * 60_000;
const MOST_TRIES = 10;
const BETWEEN_TRIES = 5000;

/** Asks for the label sets, and again where the connection breaks. */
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

/** The label sets that are on the way, also from an earlier start, or else new ones. */
function askForLabels(): Promise<LanguageLabelsReply> {
  labelsOnTheWay ??= fetchLabels().finally(() => {
    labelsOnTheWay = undefined;
  });
  return labelsOnTheWay;
}

/**
 * Asks the back end what the start depends on; `patience` is for all of that together, in milliseconds. A line that
 * takes longer gets `morePatience` from the second try on: else it would never let the member in.
 */
export class SplashCubit extends Cubit<SplashState> {
  readonly #morePatience: number;
  #patience: number;
  #deadline: number;
  #labels: Promise<LanguageLabelsReply> | undefined;
  #status: { address: string; reply: Promise<GetAppUpdateStatus> } | undefined;

  constructor(patience = 12_000, morePatience = 30_000) {
    super(new InitState());
    this.#morePatience = morePatience;
    this.#patience = patience;
    this.#deadline = Date.now() + patience;
  }

  /** The operation with its share of the time that is left. */
  #inTime<O extends { timeout?: number }>(operation: O, share: number): O {
    return { ...operation, timeout: Math.max(Math.round(share * (this.#deadline - Date.now())), 0) };
  }

  /**
   * Begins a start: asks which base address this version uses. Without an answer that of the last start holds; an
   * answer that names none withdraws it, and the built-in address holds.
   */
  async getApiBaseUrl(version: string): Promise<void> {
    this.#deadline = Date.now() + this.#patience;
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

  /** Asks the back end of the last start while the address is still asked for, which seldom changes. */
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
    if (next.name === 'StalledState') this.#patience = this.#morePatience;
    // Only an address that has answered is gone back to.
    else await Pref.setString(Pref.lastBaseUrl, globals.base_url);
    this.emit(new LoadingState(false));
    this.emit(next);
  }

  /** Asks for the label sets while others are still to be asked; the next `getLanguageLabels` takes them up. */
  expectLanguageLabels(): void {
    this.#labels = askForLabels();
    this.#labels.catch(() => {});
  }

  /**
   * Fetches the label sets of this version, and settles with the time for the start at the latest. Those that take longer
   * are put in force once they are there; until then the app goes on with those that it has.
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
