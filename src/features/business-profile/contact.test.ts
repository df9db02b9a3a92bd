/*
 * Checks how typed contact details become something that can be shown or opened: phone numbers,
 * web addresses and names in social networks.
 */
import { expect, test, vi } from 'vitest';
import type { BusinessDataList } from '@/api/businesses';
import { messages } from '@/core/MyApp';
import * as links from '@/platform/links';
import { openWebPage } from './openWebPage';
import { phoneOf } from './phoneOf';
import { linksOf } from './socialLinks';

// A mobile number wins over a telephone, and one with its own + keeps it without the country code.
// The last row has no number, so there is no result at all.
test.each([
  ['+91', '98765', '', '+91 98765'],
  ['+91', '+4498765', '', '+4498765'],
  ['+91', '', '079 26', '+91 - 079 26'],
  [null, null, '26', '26'],
  ['+91', null, null, undefined],
])('code %s, mobile %s and telephone %s read %s', (country_code, mobile, phone, text) => {
  expect(phoneOf({ country_code, mobile, phone } as BusinessDataList)?.text).toBe(text);
});

// Of five inputs two are opened: blanks are trimmed and a missing scheme becomes https, while http
// stays.
test('links are completed, and one that is none says so', async () => {
  const open = vi.spyOn(links, 'openOutside').mockResolvedValue(true);
  for (const typed of [' www.shop.example', 'http://a.example/b', 'javascript:alert(1)', '', 'not a page']) {
    await openWebPage(typed);
  }
  expect(open.mock.calls).toEqual([['https://www.shop.example'], ['http://a.example/b']]);
  expect(messages.value).toHaveLength(1);
});

// The empty entry drops out, so four networks give three addresses. A full address stays as typed,
// and a leading @ is removed.
test('a name in a social network leads to its page there', () => {
  const told = {
    facebook_url: 'facebook.com/gita',
    instagram_url: '@gita.tiffin',
    twitter_url: '',
    linkedin_url: 'gita',
  };
  expect(linksOf(told, ['facebook', 'instagram', 'twitter', 'linkedin']).map(({ address }) => address)).toEqual([
    'facebook.com/gita',
    'https://www.instagram.com/gita.tiffin',
    'https://www.linkedin.com/in/gita',
  ]);
});
