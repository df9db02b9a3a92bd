import { expect, test, vi } from 'vitest';
import { noteBegun } from './begunPayments';
import { Pref } from './Pref';

/** What the phone has stored, which takes it a moment. */
const shelf = vi.hoisted(() => new Map<string, string>());
vi.mock('@/platform/device', () => ({ isPhone: true, isIOS: false }));
vi.mock('@capacitor/preferences', () => ({
  Preferences: {
    keys: async () => ({ keys: [...shelf.keys()] }),
    get: async ({ key }: { key: string }) => ({ value: shelf.get(key) }),
    set: ({ key, value }: { key: string; value: string }) =>
      new Promise<void>((resolve) => setTimeout(() => resolve(void shelf.set(key, value)), 20)),
  },
}));

test('what is about to be paid is on the phone before a payment app takes the app’s place', async () => {
  await noteBegun({ type: 'event', id: '2' });
  expect(shelf.get('pref.unsettledPayments')).toContain('event 2');
});

/** Installed apps have stored their members' data under these keys. */
const STORED = `
  DEVICE_ID DEVICE_TOKEN addressMaster breakingNewsList businessAddress businessApproved businessId businessName
  country_code currentAppLanguage currentLat currentLong databaseOwner enabledDebugToast endedSessions firstTimeOpen
  groupListData instructionData isAuthorRequestSent isCommunityPerson isLoggedIn isNewsAuthor isProfilePictureEmpty
  isUserVerified is_news_author is_verified_phone jobVisible keptReceipts languageLabelEnglish languageLabelGujarati
  languageLabelHindi languageLabelMerulandi languageLabelsVersion loginFrom loginToken membershipTypeIcon myBusinessData
  myProfileData nearByBusinessData newsSettings newsVisible phone pincode postCategories recentSearches3 recentVisited
  requestedRegisterBusiness rewardVisible timezones unsettledPayments userData userId user_approval_required
  verifiedBusinessData`;

test('an update of the app looks for everything under the name that it was stored by', () => {
  expect(Object.values(Pref)).toEqual(expect.arrayContaining(STORED.trim().split(/\s+/)));
});
