/** The next request whose address ends so reaches the back end, but its reply gets lost on the way. */
export function loseReply(ending: string): void {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (!new Request(input).url.endsWith(ending)) return response;
    globalThis.fetch = fetch;
    throw new TypeError('Failed to fetch');
  };
}
