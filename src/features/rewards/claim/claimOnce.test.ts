import { expect, test } from 'vitest';
import { ask } from '@/api/ask';
import { claimOffer } from '@/api/rewards';
import { MayHaveArrived } from '@/api/sendChange';
import { noteBegun } from '@/core/begunPayments';
import { signInAs, startBackend } from '@/testing/backend';
import { loseReply } from '@/testing/replies';
import { rewardsSeed } from '../../../../backend/data/rewards';
import { claimOnce } from './claimOnce';

const backend = startBackend();

test('a refused claim isn’t taken for one that was made elsewhere since', async () => {
  await signInAs(1);
  const sweets = { id: '1', point: 50 };
  backend().trouble('claimOffer', { body: { status: 0, message: 'Not today' } });
  await expect(claimOnce(sweets)).rejects.toThrow('Not today');
  // Another phone claims the offer.
  await ask(claimOffer, { redeem_offer_id: sweets.id, point: sweets.point, before: [] });
  const { balanceOf } = backend().store.of(rewardsSeed);
  const before = balanceOf(1);
  await claimOnce(sweets);
  expect(balanceOf(1)).toBe(before - sweets.point);
});

test('who can’t be told of earlier claims can still make one', async () => {
  await signInAs(1);
  const sweets = { id: '1', point: 50 };
  const { balanceOf } = backend().store.of(rewardsSeed);
  const before = balanceOf(1);
  backend().trouble('redeemOfferDetail', { status: 500 });
  await claimOnce(sweets);
  expect(balanceOf(1)).toBe(before - sweets.point);
  // After an earlier claim without an answer, the next try first gets a warning, once.
  await noteBegun({ type: 'offer', id: '1/1' });
  backend().trouble('redeemOfferDetail', { status: 500 });
  await expect(claimOnce(sweets)).rejects.toThrow(MayHaveArrived);
  await claimOnce(sweets);
  expect(balanceOf(1)).toBe(before - 2 * sweets.point);
});

test('a claim whose reply got lost is found among more than a page of earlier ones', async () => {
  await signInAs(1);
  const { balanceOf, move } = backend().store.of(rewardsSeed);
  for (let earlier = 0; earlier < 12; earlier += 1) move(1, 'debit', 1, 0);
  const before = balanceOf(1);
  loseReply('/claimOffer');
  await claimOnce({ id: '1', point: 50 });
  expect(balanceOf(1)).toBe(before - 50);
  expect(backend().received.filter(({ path }) => path === 'rewardHistory')).toHaveLength(2);
});
