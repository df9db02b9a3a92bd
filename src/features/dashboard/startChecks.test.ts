/*
 * Checks how the member's verification, community flag, features, headlines and business are
 * settled from stored preferences and back end replies. Each test signs in first, since that fills
 * the preferences which the checks read, then sets how the back end answers an operation before
 * the call that asks for it. Afterwards it compares the shared values with what was stored,
 * because the stored copy is what the next start begins with.
 */
import { expect, test } from 'vitest';
import { globals } from '@/core/globals';
import { loginData } from '@/core/LoginData';
import { username } from '@/core/member';
import { forgetMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { acceptSession } from '@/features/authentication/shared';
import { startBackend } from '@/testing/backend';
import {
  breakingNewsNotifier,
  homePageFailure,
  homeScreenPageData,
  jobVisible,
  loadHomePage,
  newsVisible,
  refreshBusiness,
  verification,
} from './shared';
import { checkCommunity, setCurrentLocation } from './startChecks';
import { checkUserVerification } from './verification';

const backend = startBackend();
/**
 * The given values are spread last, so a test can override the defaults, as the community test
 * does with a null name.
 */
const signIn = (values: Record<string, unknown>) =>
  acceptSession(loginData({ id: 7, name: 'Asha', loginToken: 'secret', ...values }));
const answerProfile = (data: Record<string, unknown>) =>
  backend().trouble('getprofile', { body: { status: 1, message: '', data } });

test.each([
  ['where the club approves nobody', { user_approval_required: '0', is_user_verified: '0' }, false],
  ['where the record says nothing of it', { is_user_verified: '0' }, false],
  ['for a verified member', { user_approval_required: '1', is_user_verified: '2' }, true],
])('no verification is offered %s', async (_, member, isRequired) => {
  // The profile answers "0", which would lead to an offer if it were asked. False therefore shows
  // that the check stopped earlier: in the first two rows because approval isn't required, in the
  // last because the stored state is already "2".
  await signIn(member);
  answerProfile({ is_user_verified: '0' });
  expect(await checkUserVerification()).toBe(false);
  expect(verification.isRequired.value).toBe(isRequired);
});

test.each([
  ['0', true],
  ['3', true],
  ['1', false],
])('a profile whose verification is "%s" leads to the offer: %s', async (is_user_verified, offered) => {
  // Numbers here, texts in the table above: the check compares stored texts, so 1 has to count as
  // "1".
  await signIn({ user_approval_required: 1, is_user_verified: 0 });
  answerProfile({ is_user_verified, phone: '9876543210', is_verified_phone: 0 });
  expect(await checkUserVerification()).toBe(offered);
  // The profile's state replaces the stored 0 in both places, the shared value and the preference.
  expect([verification.state.value, await Pref.getString(Pref.isUserVerified)]).toEqual(
    Array(2).fill(is_user_verified),
  );
  expect(await Pref.getString(Pref.is_verified_phone)).toBe('0');
});

// The limit itself is excluded: 10:29:02 is before 10:29:03 and gives "1", while 10:29:03 isn't
// less than itself. "soon" parses to NaN, and no comparison with NaN is true.
test.each([
  ['2022-05-19T10:29:02.000000Z', '1'],
  ['2022-05-19T10:29:03.000000Z', '0'],
  ['soon', '0'],
])('an account of %s is one of the community: %s', async (created_at, flag) => {
  await signIn({ created_at, isVarnak: 0, name: null });
  await checkCommunity();
  // `checkCommunity` writes only "1", so an expected "0" must already be stored when it runs.
  expect(await Pref.getString(Pref.isCommunityPerson)).toBe(flag);
  expect(username.value).toBe('no username');
  expect(globals.userID).toBe('7');
});

test('the last known features and news count until a reply brings others', async () => {
  await signIn({});
  await Pref.setString(Pref.newsVisible, 'true');
  backend().trouble('getSettings', { status: 500 });
  await expect(setCurrentLocation()).rejects.toThrow();
  // News comes from the stored "true". Jobs have nothing stored, so the failure turns them to
  // false, which ends the waiting, before the error is passed on.
  expect([newsVisible.value, jobVisible.value]).toEqual([true, false]);
  const settings = { is_news_enable: false, is_job_enable: true, is_enable_upi: true };
  backend().trouble('getSettings', { body: { status: 1, message: '', data: settings } });
  await setCurrentLocation();
  expect([newsVisible.value, jobVisible.value, globals.isEnableUpi]).toEqual([false, true, true]);
  expect(await Pref.getString(Pref.jobVisible)).toBe('true');

  backend().trouble('homepage', { status: 500 });
  await loadHomePage();
  // With no stored headlines a failure still has to give an empty list.
  expect(breakingNewsNotifier.value, 'nobody waits for headlines any longer').toEqual([]);
  await Pref.setString(Pref.breakingNewsList, '[{"name":"Yesterday"}]');
  backend().trouble('homepage', { status: 500 });
  await loadHomePage();
  expect(homePageFailure.value).toBeInstanceOf(Error);
  expect(breakingNewsNotifier.value?.[0]?.name).toBe('Yesterday');
  backend().trouble('homepage', { body: { status: 1, data: { breakingNews: [{ name: 'Today' }] } } });
  await loadHomePage();
  expect(breakingNewsNotifier.value?.[0]?.name).toBe('Today');
  expect([homePageFailure.value, homeScreenPageData.value?.category]).toEqual([null, []]);
  expect(await Pref.getString(Pref.breakingNewsList)).toContain('Today');
});

test('a reply that comes after the member has left changes nothing', async () => {
  await signIn({ business_approved: 0, business_id: 5 });
  backend().trouble('getprofile', { delay: 20, body: { status: 1, message: '', data: { business_id: 6 } } });
  const refresh = refreshBusiness();
  // After 5 of the 20 milliseconds the request is under way and its reply still to come, which is
  // when the member leaves.
  await new Promise((resolve) => setTimeout(resolve, 5));
  forgetMember();
  await expect(refresh).rejects.toThrow();
  expect(await Pref.getString(Pref.businessId)).toBe('5');
});
