import { beforeEach, expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { getMyAdvertisement } from '@/api/marketplace';
import { rootStack } from '@/navigation/PageStack';
import { signInAs, startBackend } from '@/testing/backend';
import { showStack } from '@/testing/showStack';
import { adsOf, changeAd, loadAd, OwnMarketPlaceItem } from './shared';

const backend = startBackend();
beforeEach(() => signInAs(1));

test('a card follows what becomes of its ad, and shows no date that can’t be read', async () => {
  const [loom] = await adsOf(ask(getMyAdvertisement));
  rootStack.reset(<OwnMarketPlaceItem ad={loom!} />);
  const screen = await showStack();
  const card = screen.getByRole('button');
  await expect.element(card).toHaveTextContent(/Hand loom.*Approved/);
  changeAd('5', { is_closed: true });
  await expect.element(card).toHaveTextContent('Closed');
  await loadAd('5');
  await expect.element(card).toHaveTextContent('Approved');
  changeAd('5', { created_at: 'last summer' });
  await expect.element(card).not.toHaveTextContent('summer');
});

test('a count of 0 means that there are no ads, whatever comes with it; a missing one means nothing', async () => {
  const data = { ads: [{ id: 5 }] };
  backend().trouble('getMyAdvertisement', { body: { status: 1, totalCount: 0, data } });
  expect(await adsOf(ask(getMyAdvertisement))).toEqual([]);
  backend().trouble('getMyAdvertisement', { body: { status: 1, data } });
  expect(await adsOf(ask(getMyAdvertisement))).toHaveLength(1);
});
