interface Loss {
  goesDown?: boolean;
  instead?: Response;
}

/**
 * The next request whose path ends so reaches the back end, but its reply gets lost on the way, or another one comes
 * `instead`. With `goesDown` nothing else gets through either, until the connection is brought back by the function
 * that this gives.
 */
export function loseReply(ending: string, { goesDown = false, instead }: Loss = {}): () => void {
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
    return instead ?? lost();
  };
  return bringBack;
}
