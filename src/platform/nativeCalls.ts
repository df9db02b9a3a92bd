/**
 * Calls that the phone's own code makes into the app. Native code reaches the page by an event named after
 * the package of the second flavour (the same in every flavour), whose detail holds the call's arguments.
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
