/**
 * The channel to the open app for the local back end's pages under /dev/, which play a phone's services. A release is
 * built without them.
 */
const CHANNEL = 'developer';

/** An event of these pages. Both sides post it as `{ kind, ...values }`. */
export type DeveloperEvent = { kind: string } & Record<string, unknown>;

const isOn = __DEVELOPER_PAGES__ && typeof BroadcastChannel !== 'undefined';

/**
 * The key under which these pages store the event that starts the app: a new window gets a copy of its opener's
 * storage.
 */
const LAUNCH = 'launchEvent';

/** Returns the event that has started the app, once, to the first who listens for its kind. Otherwise null. */
function takeLaunchEvent(kind: string): DeveloperEvent | null {
  const event: DeveloperEvent | null = globalThis.opener && JSON.parse(sessionStorage.getItem(LAUNCH) ?? 'null');
  if (event?.kind !== kind) return null;
  sessionStorage.removeItem(LAUNCH);
  return event;
}

export function onDeveloperEvent(kind: string, callback: (event: DeveloperEvent) => void): () => void {
  if (!isOn) return () => {};
  const channel = new BroadcastChannel(CHANNEL);
  channel.onmessage = ({ data }: MessageEvent<DeveloperEvent>) => data.kind === kind && callback(data);
  const launchEvent = takeLaunchEvent(kind);
  if (launchEvent) callback(launchEvent);
  return () => channel.close();
}
