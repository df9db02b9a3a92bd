interface Loss {
  goesDown?: boolean;
  instead?: Response;
}

/**
 * Loses the reply to the next request whose path ends like this, though the back end gets the request. With `instead`,
 * the app gets that reply. With `goesDown`, all later requests fail until the returned function is called.
 */
export function loseReply(ending: string, { goesDown = false, instead }: Loss = {}): () => void {
  let isDown = false;
  const lost = () => Promise.reject(new TypeError('Failed to fetch'));
  onReply(ending, () => {
    isDown = goesDown;
    return instead ?? lost();
  });
  const { fetch } = globalThis;
  globalThis.fetch = (input, init) => (isDown ? lost() : fetch(input, init));
  return () => {
    isDown = false;
  };
}

/**
 * Holds back the reply to the next request whose path ends like this. The returned function lets the reply through, and
 * waits until the app has had time to use it.
 */
export function holdReply(ending: string): () => Promise<void> {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  const arrival = new Promise<void>((arrive) => {
    onReply(ending, async (response) => {
      arrive();
      await released;
      return response;
    });
  });
  return async () => {
    await arrival;
    release();
    await new Promise((resolve) => setTimeout(resolve, 300));
  };
}

/** Changes the reply to the next request whose path ends like this. */
function onReply(ending: string, change: (response: Response) => Response | Promise<Response>): void {
  const { fetch } = globalThis;
  let isNext = true;
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (!isNext || !new URL(new Request(input).url).pathname.endsWith(ending)) return response;
    isNext = false;
    return change(response);
  };
}
