import { expect, onTestFinished, test } from 'vitest';
import { transmit } from './transport';
import { uploading } from './uploads';

const address = `${location.origin}/api/storePost`;

function formOf(bytes: number): FormData {
  const form = new FormData();
  form.append('images', new File([new Uint8Array(bytes)], 'photo.jpg'));
  return form;
}

function follow(): (number | null | undefined)[] {
  const told: (number | null | undefined)[] = [];
  onTestFinished(uploading.subscribe((upload) => told.push(upload?.sent)) as () => void);
  return told;
}

test('a form with files is answered as by fetch, and tells how far it is', async () => {
  const request = { method: 'POST', headers: new Headers({ lang: 'gu' }), body: formOf(3_000_000) };
  const usual = await fetch(address, request);
  const told = follow();
  const { response, body } = await transmit(address, request);
  expect(response.status).toBe(usual.status);
  expect(response.headers.get('content-type')).toBe(usual.headers.get('content-type'));
  expect(body).toBe(await usual.text());
  expect(told).toContain(1);
  expect(told.at(-1)).toBeUndefined();
});

test('an upload ends when it is stopped or out of time, and where nobody answers', async () => {
  const request = { method: 'POST', body: formOf(30_000_000) };
  const stop = new AbortController();
  const stopped = transmit(address, request, { stop });
  await expect.poll(() => uploading.value).not.toBeNull();
  stop.abort();
  await expect(stopped).rejects.toMatchObject({ kind: 'timeout' });
  await expect(transmit(address, request, { timeout: 1 })).rejects.toMatchObject({ kind: 'timeout' });
  await expect(transmit('http://localhost:1/', request)).rejects.toMatchObject({ kind: 'network' });
  expect(uploading.value).toBeNull();
});

test('where another fetch is in place, forms with files go through that', async () => {
  const { fetch } = globalThis;
  onTestFinished(() => {
    globalThis.fetch = fetch;
  });
  globalThis.fetch = async () => new Response('from the phone');
  const told = follow();
  expect((await transmit(address, { method: 'POST', body: formOf(10) })).body).toBe('from the phone');
  expect(told).toEqual([null, undefined]);
});
