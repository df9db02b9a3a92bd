import { act } from '@/core/MyApp';

/** What a request brings; null where it fails, which the member is told, and where they don't wait for it. */
export async function fetched<T>(request: () => Promise<T>): Promise<T | null> {
  let result: T | null = null;
  const isThere = await act(
    async () => {
      result = await request();
    },
    { mayLeave: true },
  );
  return isThere ? result : null;
}
