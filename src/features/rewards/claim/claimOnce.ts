import { ask, Refused } from '@/api/ask';
import { claimOffer, claimsOf, type RedeemPointOffer } from '@/api/rewards';
import { MayHaveArrived } from '@/api/settled';
import { isOffline, isReachable } from '@/api/transport';
import { begunPayments, noteBegun, noteEnded } from '@/core/begunPayments';
import { GivenUp } from '@/core/GivenUp';

/**
 * Spends points on an offer. Without an answer they may be gone: the next try gives what they were spent on, even where
 * the member has started the app anew to get a connection.
 */
export async function claimOnce({ id, point }: Pick<RedeemPointOffer, 'id' | 'point'>) {
  const claim = (before: number | string) => ({ type: 'offer', id: `${id}/${before}` }) as const;
  const begun = (await begunPayments(claim(''))).map(([before]) => before);
  const forgetBegun = async () => {
    for (const before of begun) await noteEnded(claim(before));
  };
  const claims = await claimsOf(id).catch(async (failure) => {
    if (failure instanceof GivenUp || (isOffline(failure) && !(await isReachable()))) throw failure;
    if (begun.length === 0) return null;
    // The back end may never tell: once warned, the member can go on.
    await forgetBegun();
    throw new MayHaveArrived(failure);
  });
  if (claims === null) return ask(claimOffer, { redeem_offer_id: id, point, before: null });
  const { count, last } = claims;
  await forgetBegun();
  if (begun.some((before) => count > Number(before))) return { data: last, message: '' };
  await noteBegun(claim(count));
  try {
    const reply = await ask(claimOffer, { redeem_offer_id: id, point, before: count });
    await noteEnded(claim(count));
    if (reply.data) return reply;
    // What the points are for may be a code, which the offer's own page knows as well.
    const claimed = await claimsOf(id).catch(() => null);
    return { ...reply, data: claimed?.last?.redeem_code ? claimed.last : null };
  } catch (failure) {
    if (failure instanceof Refused) await noteEnded(claim(count));
    throw failure;
  }
}
