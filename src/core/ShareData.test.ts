import { beforeEach, expect, test, vi } from 'vitest';
import { openShareSheet, type Shared } from '@/platform/share';
import { startBackend } from '@/testing/backend';
import { ShareData } from './ShareData';

vi.mock('@/platform/share', () => ({ openShareSheet: vi.fn(async () => true) }));
const shared = (): Shared => vi.mocked(openShareSheet).mock.lastCall![0];
beforeEach(() => void vi.mocked(openShareSheet).mockClear());

startBackend();
const business = { business_slug: 'a&b #1', owners: [{ name: 'A' }, { name: 'B' }], rating: { avg_rating: 0 } };

test('a business is told in lines, without those that it has nothing for', async () => {
  const lines = async (more: object) => {
    await ShareData.shareBrandingBanner({ ...business, ...more }, 'A');
    return shared().text!.split('\n').slice(4, -2);
  };
  expect(await lines({ country_code: '+91', mobile: 99, website: '  ', address: 'Lake Road ' })).toEqual([
    'Owner: A, B',
    'Ratings: 0/5',
    'Mobile: +91-99',
    'Address: Lake Road',
    '',
  ]);
  expect(await lines({ owners: [], country_code: '', mobile: '99', parent_category_name: 'Food' })).toEqual([
    '',
    'Category: Food',
    'Ratings: 0/5',
    'Mobile: 99',
  ]);
  expect(await lines({ country_code: '+91', mobile: null, rating: null })).toEqual(['Owner: A, B']);
  expect(await lines({ country_code: '+91', mobile: '+91 99' })).toContain('Mobile: +91 99');
});

test('only a picture that arrived is one, and each has a name of its own', async () => {
  const url = 'http://localhost/files/view/Lake.svg';
  const [one, other] = await Promise.all([ShareData.urlToFile(url), ShareData.urlToFile(url)]);
  expect(one.size).toBeGreaterThan(100);
  expect(one.name).not.toBe(other.name);
  await expect(ShareData.urlToFile('http://localhost/files/none')).rejects.toThrow('404');
});

test('what can’t be shared fails, so that the member is told', async () => {
  vi.mocked(openShareSheet).mockRejectedValueOnce(new Error('no room'));
  await expect(ShareData.sharePost('Hello', 'https://example.com')).rejects.toThrow('no room');
});
