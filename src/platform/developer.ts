/**
 * What the local back end's pages under /dev/ send to the open app, where they play a phone's services.
 * They share a channel of this origin with it; a release is built without them.
 */
const CHANNEL = 'developer';

/** Both ends post `{ kind, ...values }`. */
export type DeveloperEvent = { kind: string } & Record<string, unknown>;

const isOn = __DEVELOPER_PAGES__ && typeof BroadcastChannel !== 'undefined';

export function onDeveloperEvent(kind: string, callback: (event: DeveloperEvent) => void): () => void {
  if (!isOn) return () => {};
  const channel = new BroadcastChannel(CHANNEL);
  channel.onmessage = ({ data }: MessageEvent<DeveloperEvent>) => data.kind === kind && callback(data);
  return () => channel.close();
}
