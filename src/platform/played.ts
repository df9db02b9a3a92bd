import { onDeveloperEvent } from './developer';

const CLOSED_CHECK = 400;

/**
 * Opens a window in which a page of the local back end plays a phone's service. Returns what the member chooses there,
 * or null if they close the window.
 */
export function playedAnswer<T>(service: string, values: Record<string, string>): Promise<T | null> {
  const state = crypto.randomUUID();
  const page = window.open(
    `/dev/${service}?${new URLSearchParams({ ...values, state })}`,
    '_blank',
    'width=420,height=640',
  );
  if (!page) return Promise.reject(new Error('The browser did not open the window'));
  return new Promise((resolve) => {
    const finish = (answer: T | null) => {
      stopListening();
      clearInterval(timer);
      page.close();
      resolve(answer);
    };
    const stopListening = onDeveloperEvent(service, (event) => {
      if (event.state === state) finish(event.answer as T);
    });
    const timer = setInterval(() => page.closed && finish(null), CLOSED_CHECK);
  });
}
