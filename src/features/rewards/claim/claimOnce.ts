import { ask, Refused } from '@/api/ask';
import { claimOffer, claimsOf, type RedeemPointOffer } from '@/api/rewards';
import { isUnsettled, noteSettled, noteUnsettled } from '@/core/unsettledPayments';

/**
 * Spends points on an offer. Without an answer they may be gone: the next try gives what they were spent on, even where
 * the member has started the app anew to get a connection.
 */
export async function claimOnce({ id, point }: Pick<RedeemPointOffer, 'id' | 'point'>) {
  const { count, last } = await claimsOf(id);
  const claim = (before: number) => ({ type: 'offer', id: `${id}/${before}` }) as const;
  if (await isUnsettled(claim(count - 1))) {
    await noteSettled(claim(count - 1));
    return { data: last, message: '' };
  }
  await noteUnsettled(claim(count));
  try {
    const reply = await ask(claimOffer, { redeem_offer_id: id, point, before: count });
    await noteSettled(claim(count));
    if (reply.data) return reply;
    // What the points are for may be a code, which the offer's own page knows as well.
    const claimed = await claimsOf(id).catch(() => null);
    return { ...reply, data: claimed?.last?.redeem_code ? claimed.last : null };
  } catch (failure) {
    if (failure instanceof Refused) await noteSettled(claim(count));
    throw failure;
  }
}
