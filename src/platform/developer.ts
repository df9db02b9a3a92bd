/**
 * What the local back end's pages under /dev/ send to the open app, where they play a phone's services.
 * They share a channel of this origin with it; a release is built without them.
 */
const CHANNEL = 'developer';

/** Both ends post `{ kind, ...values }`. */
export type DeveloperEvent = { kind: string } & Record<string, unknown>;

const isOn = __DEVELOPER_PAGES__ && typeof BroadcastChannel !== 'undefined';

/** Where those pages leave the event that started the app: a new window begins with a copy of what its opener keeps. */
const LAUNCH = 'launchEvent';

/** Like a phone, keeps the event until somebody listens for its kind, and hands it out once. */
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
