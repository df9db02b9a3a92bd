import { preferences } from '@/platform/preferences';
import { type LoginData, loginData } from './LoginData';
import { type Loose, list, loose, parse, type Read, record, textOf } from './record';

const recentData = record({ name: loose, business_id: loose, type: loose, url: loose });
const recentList = record({ recent_data: list(recentData) });
/** One recently searched or visited business. */
export type RecentData = Read<typeof recentData>;

const RECENT_LIMIT = 10;

async function readRecent(key: string): Promise<RecentData[]> {
  const source = await Pref.getString(key);
  return (parse(source, recentList)?.recent_data ?? []).reverse();
}

/** Preferences of a session, emptied as soon as it ends. */
const ofSession = {
  loginToken: 'loginToken',
  loginFrom: 'loginFrom',
  userId: 'userId',
  phone: 'phone',
  pincode: 'pincode',
  myProfileData: 'myProfileData',
  businessId: 'businessId',
  businessName: 'businessName',
  businessAddress: 'businessAddress',
  businessApproved: 'businessApproved',
  requestedRegisterBusiness: 'requestedRegisterBusiness',
  membershipTypeIcon: 'membershipTypeIcon',
  myBusinessData: 'myBusinessData',
  currentLat: 'currentLat',
  currentLong: 'currentLong',
};

/** Preferences of a member: still there when they come back, and emptied when somebody else signs in. */
const ofMember = {
  is_verified_phone: 'is_verified_phone',
  newsSettings: 'newsSettings',
  isAuthorRequestSent: 'isAuthorRequestSent',
  isNewsAuthor: 'isNewsAuthor',
  is_news_author: 'is_news_author',
  breakingNewsList: 'breakingNewsList',
  instructionData: 'instructionData',
  groupListData: 'groupListData',
  nearByBusinessData: 'nearByBusinessData',
  /** A page of the premium businesses. */
  verifiedBusinessData: 'verifiedBusinessData',
  recentSearches2: 'recentSearches3',
  recentVisited: 'recentVisited',
  /** Texts for chats that haven't arrived, by the ids of their threads. */
  unsentMessages: 'unsentMessages',
  /** The orders whose receipts are among this device's photos, one a line. */
  keptReceipts: 'keptReceipts',
};

/** Preferences that each sign-in writes anew, or the start of the dashboard after it. */
const ofSignIn = {
  isLoggedIn: 'isLoggedIn',
  userData: 'userData',
  isCommunityPerson: 'isCommunityPerson',
  isUserVerified: 'isUserVerified',
  user_approval_required: 'user_approval_required',
  is_profile_picture_empty: 'isProfilePictureEmpty',
};

/** Preferences of the device, whoever uses it. They stay when a member leaves. */
const ofDevice = {
  /** Sessions that have ended on this device, until the back end knows it. */
  endedSessions: 'endedSessions',
  currentAppLanguage: 'currentAppLanguage',
  languageLabelsVersion: 'languageLabelsVersion',
  languageLabelEnglish: 'languageLabelEnglish',
  languageLabelHindi: 'languageLabelHindi',
  languageLabelGujarati: 'languageLabelGujarati',
  languageLabelMerulandi: 'languageLabelMerulandi',
  /** The base address that the back end gave at the last start. */
  lastBaseUrl: 'lastBaseUrl',
  DEVICE_ID: 'DEVICE_ID',
  DEVICE_TOKEN: 'DEVICE_TOKEN',
  firstTimeOpen: 'firstTimeOpen',
  /** Whether the row about the member's verification still shows: closing it writes false, each start true. */
  closeIconRequestButton: '',
  enabledDebugToast: 'enabledDebugToast',
  jobVisible: 'jobVisible',
  newsVisible: 'newsVisible',
  rewardVisible: 'rewardVisible',
  addressMaster: 'addressMaster',
  /** The countries with their dialling codes. */
  country_code: 'country_code',
  postCategories: 'postCategories',
  timezones: 'timezones',
  /** Payments that members have begun on this device, until it is known how they ended. */
  unsettledPayments: 'unsettledPayments',
  /** Counts the members who have used the database. Its file has another number if it holds an earlier one's data. */
  databaseOwner: 'databaseOwner',
};

const empty = async (keys: object): Promise<void> => {
  for (const key of Object.values(keys)) await Pref.setString(key, '');
};

/**
 * The preferences: every key the app stores, with its owner above, and the typed access to them. A write can be read at
 * once and is persisted in the background; `saved` waits for that. Credentials are encrypted at rest.
 */
export const Pref = {
  ...ofSession,
  ...ofMember,
  ...ofSignIn,
  ...ofDevice,

  /**
   * Empties the preferences of a session that has ended. With `isOther`, somebody else signs in: those of the last
   * member go, too.
   */
  async forget({ isOther = false } = {}): Promise<void> {
    await empty(ofSession);
    if (isOther) await empty(ofMember);
  },

  async getString(key: string): Promise<string> {
    const value = (await preferences(key)).get(key);
    return value === undefined ? '' : String(value);
  },

  async setString(key: string, value: string): Promise<void> {
    (await preferences(key)).set(key, value);
  },

  async getBool(key: string, fallback: boolean): Promise<boolean> {
    const value = (await preferences(key)).get(key);
    return typeof value === 'boolean' ? value : fallback;
  },

  async setBool(key: string, value: boolean): Promise<void> {
    (await preferences(key)).set(key, value);
  },

  /** Waits until everything written so far is stored, even if the app ends right after. */
  async saved(): Promise<void> {
    await (await preferences()).saved();
  },

  /** Returns the signed-in member's record. Throws if nobody has signed in yet. */
  async getUserData(): Promise<LoginData> {
    const user = parse(await Pref.getString(Pref.userData), loginData);
    if (!user) throw new Error('No member is signed in');
    void Pref.setString(Pref.businessId, String(user.business_id));
    void Pref.setString(Pref.businessName, String(user.business_name));
    return user;
  },

  /** Stores the member's business, in `userData` too: `getUserData` copies it from there at each call. */
  async setBusiness(business_id: Loose, business_name: Loose, business_slug: Loose): Promise<void> {
    const user = parse(await Pref.getString(Pref.userData), loginData);
    const business = { business_id, business_name, business_slug };
    if (user) await Pref.setString(Pref.userData, JSON.stringify({ ...user, ...business }));
    await Pref.setString(Pref.businessId, String(business_id));
    await Pref.setString(Pref.businessName, String(business_name));
  },

  /** The recent business searches, newest first. */
  getRecentBusiness: (): Promise<RecentData[]> => readRecent(Pref.recentSearches2),
  getVisitedBusinesses: (): Promise<RecentData[]> => readRecent(Pref.recentVisited),

  async addToSearchBusiness(entry: RecentData): Promise<void> {
    const newestFirst = await Pref.getRecentBusiness();
    const others = newestFirst.filter((one) => one.name !== entry.name).slice(0, RECENT_LIMIT - 1);
    const recent_data = [entry, ...others].reverse();
    await Pref.setString(Pref.recentSearches2, JSON.stringify({ recent_data }));
  },

  /** Whether this is the first call on this day of the month. */
  async canVisibleBrandingData(): Promise<boolean> {
    const store = await preferences('lastDay');
    const today = new Date().getDate();
    if (store.get('lastDay') === today) return false;
    store.set('lastDay', today);
    return true;
  },
};

/** Returns a stored text to show or to test. Empty for "null", which stands for a missing value. */
export async function storedText(key: string): Promise<string> {
  return textOf(await Pref.getString(key));
}
