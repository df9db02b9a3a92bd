/**
 * The event by which the phone's own code calls the app, with the arguments in its `detail`. It is named after the
 * package of the second flavour, in every flavour.
 */
const CHANNEL = 'club.pexon.zolt';

export function onNativeCall(callback: (args: Record<string, unknown>) => void): () => void {
  const listener = (event: Event) => {
    const { detail, ...own } = event as CustomEvent & Record<string, unknown>;
    callback((detail as Record<string, unknown> | undefined) ?? own);
  };
  window.addEventListener(CHANNEL, listener);
  return () => window.removeEventListener(CHANNEL, listener);
}
