import { createBackend } from '.';

/** The values about the app that its newer layer sends with JSON. */
export const client = {
  lang: 'en',
  application_id: '2',
  DeviceType: 'android',
  latitude: '0',
  longitude: '0',
  app_version: '1',
  Platfrom: 'mobile',
  API_SECURITY_KEY: 'basic x',
  Authorization: 'Bearer 1.test',
};
export const json = { 'Content-Type': 'application/json' };

export const post = (path: string, body: unknown, headers: Record<string, string> = { ...client, ...json }) =>
  new Request(`http://club.example/api/${path}`, {
    method: 'POST',
    headers,
    body: body instanceof FormData ? body : JSON.stringify(body),
  });

/** Returns a function that sends requests, as the member with this id or as nobody. */
export function startAsking(backend = createBackend()) {
  return async (memberId: number | null, path: string, body?: unknown) => {
    const { Authorization, ...unsigned } = client;
    const headers = { ...unsigned, ...(memberId && { Authorization: `Bearer ${memberId}.test` }) };
    const request = body
      ? post(path, body, body instanceof FormData ? headers : { ...headers, ...json })
      : new Request(`http://club.example/api/${path}`, { headers });
    return (await backend.fetch(request)).json();
  };
}
