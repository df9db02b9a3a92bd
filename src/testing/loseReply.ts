/**
 * The next request whose path ends so reaches the back end, but its reply gets lost on the way. With `goesDown`
 * nothing else gets through either, until the connection is brought back by the function that this gives.
 */
export function loseReply(ending: string, { goesDown = false } = {}): () => void {
  const { fetch } = globalThis;
  const bringBack = () => {
    globalThis.fetch = fetch;
  };
  const lost = () => Promise.reject(new TypeError('Failed to fetch'));
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (!new URL(new Request(input).url).pathname.endsWith(ending)) return response;
    if (goesDown) globalThis.fetch = lost;
    else bringBack();
    return lost();
  };
  return bringBack;
}
