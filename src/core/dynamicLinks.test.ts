import { expect, test } from 'vitest';
import { startBackend } from '@/testing/backend';
import { generateDynamicLinks, longLink } from './dynamicLinks';
import { settings } from './settings';

const backend = startBackend();

test.each([
  ['https://go.example/', 'https://go.example'],
  ['https://club.example/go', 'https://club.example/go'],
])('short links of the service at %s', async (service, prefix) => {
  settings.shortLinkService = service;
  const made: unknown[] = [];
  backend().fetch = async (request) => {
    if (request.method === 'POST') made.push(await request.json());
    return Response.json(
      request.method === 'POST' ? { shortLink: `${prefix}/x7` } : { link: 'https://club.example/long' },
    );
  };
  expect(await longLink(await generateDynamicLinks('https://club.example/long'))).toBe('https://club.example/long');
  expect(made).toMatchObject([{ dynamicLinkInfo: { domainUriPrefix: `${prefix}/` } }]);
  expect(await longLink('https://else.example/x7')).toBe('https://else.example/x7');

  // The service doesn't know this one, which is no reason to blame the connection.
  backend().fetch = async () => new Response('Not found', { status: 404 });
  await expect(longLink(`${prefix}/old`)).rejects.toThrow('This link is no longer known.');
  backend().fetch = async () => new Response('', { status: 503 });
  await expect(longLink(`${prefix}/x7`)).rejects.toThrow('No connection');
});
