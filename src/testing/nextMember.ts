import { forgetMember } from '@/core/memberValue';
import { rootStack } from '@/navigation/PageStack';
import { signInAs } from './backend';

/**
 * The next request whose path ends so reaches the back end, but its reply waits on the way until the answer is called.
 * That settles once the app has had time to take the reply in.
 */
export function holdReply(ending: string): () => Promise<void> {
  const { fetch } = globalThis;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (!new URL(new Request(input).url).pathname.endsWith(ending)) return response;
    globalThis.fetch = fetch;
    await released;
    return response;
  };
  return async () => {
    release();
    await new Promise((resolve) => setTimeout(resolve, 300));
  };
}

/** The member signs out, and another one signs in on the same device. */
export async function signInNext(id: number): Promise<void> {
  rootStack.reset(null);
  forgetMember();
  await signInAs(id);
}
