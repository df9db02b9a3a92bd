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
 * The next request whose path ends so reaches the back end, but its reply waits on the way until the answer is called.
 * That settles once the app has had time to take the reply in.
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

/** Does so to the next reply of such a path. */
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
