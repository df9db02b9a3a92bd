import { lookFirst } from '@/api/again';
import { ask, Refused } from '@/api/ask';
import { claimOffer, claimsOf, type RedeemPointOffer } from '@/api/rewards';
import { MayHaveArrived } from '@/api/sendChange';
import { begunPayments, noteBegun, noteEnded } from '@/core/begunPayments';

/**
 * Spends points on an offer. If the reply gets lost, the points may be gone: the next call then returns what they were
 * spent on, even after a restart of the app. With `isFirst`, the member believes that they haven't claimed the offer
 * yet: if they have, on another device, no points are spent either.
 */
export async function claimOnce({ id, point }: Pick<RedeemPointOffer, 'id' | 'point'>, isFirst = false) {
  /** Returns the name under which a claim is stored while its end isn't known. It consists of the claims before it. */
  const claim = (before: readonly string[]) => ({ type: 'offer', id: `${id}/${before.join()}` }) as const;
  const begun = (await begunPayments(claim([]))).map(([before]) => before.split(','));
  const forgetBegun = async () => {
    for (const before of begun) await noteEnded(claim(before));
  };
  const claims = await lookFirst(() => claimsOf(id));
  // The back end may never tell: once warned, members can go on.
  await forgetBegun();
  if (claims === 'unclear') {
    if (begun.length > 0) throw new MayHaveArrived();
    return ask(claimOffer, { redeem_offer_id: id, point, before: null });
  }
  const { ids, last } = claims;
  const isMade = begun.some((before) => ids.some((one) => !before.includes(one)));
  if (isMade || (isFirst && ids.length > 0)) return { data: last, message: '' };
  await noteBegun(claim(ids));
  try {
    const reply = await ask(claimOffer, { redeem_offer_id: id, point, before: ids });
    await noteEnded(claim(ids));
    if (reply.data) return reply;
    // What the points are for may be a code, which the offer's own page knows as well.
    const claimed = await claimsOf(id).catch(() => null);
    return { ...reply, data: claimed?.last?.redeem_code ? claimed.last : null };
  } catch (failure) {
    if (failure instanceof Refused) await noteEnded(claim(ids));
    throw failure;
  }
}
