import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { longLink } from '@/core/dynamicLinks';
import { ShareData } from '@/core/ShareData';
import { openShareSheet } from '@/platform/share';
import { startBackend } from '@/testing/backend';
import { pageOfLink } from './links';

vi.mock('@/platform/share', () => ({ openShareSheet: vi.fn(async () => true) }));
const backend = startBackend();

test.each([['short'], ['long']])('a shared business comes back by its %s link', async (kind) => {
  if (kind === 'long') backend().fetch = async () => new Response('', { status: 500 });
  await ShareData.shareBusinessProfile({ business_slug: 'a&b #1' }, 'A & B', '7');
  const link = vi.mocked(openShareSheet).mock.lastCall![0].text!.split('\n')[2]!;
  expect(link.includes('/short-links/')).toBe(kind === 'short');
  const page = pageOfLink(await longLink(link)) as ReactElement;
  expect(page.props).toMatchObject({ businessId: 'a&b #1', referenceBy: '7', isDeepLink: true });
});
