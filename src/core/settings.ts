/**
 * Hosts, keys and store pages, all from the `.env` files. The committed values work with the local
 * back end; a real build sets its own in `.env.local`. Relative addresses belong to the page's own origin.
 */
const env: Partial<Record<string, string>> = import.meta.env ?? {};

const address = (value = ''): string => {
  const here = typeof location === 'undefined' ? 'http://localhost/' : location.origin;
  return value === '' ? '' : new URL(value, here).href;
};

const listed = (value = ''): string[] => value.split(/[\s,]+/).filter(Boolean);

export const settings = {
  liveApiUrl: address(env.VITE_LIVE_API_URL),
  /** Credential behind "basic " of the API_SECURITY_KEY header, by application id; "3" shares that of "2". */
  securityKeys: { '1': env.VITE_API_SECURITY_KEY_1 ?? '', '2': env.VITE_API_SECURITY_KEY_2 ?? '' },
  webUrl: address(env.VITE_WEB_URL),
  shareUrl: address(env.VITE_SHARE_URL),
  termsUrl: address(env.VITE_TERMS_URL),
  /** Pages that end a successful payment, as does any address that begins with one of them. */
  paymentSuccessUrls: listed(env.VITE_PAYMENT_SUCCESS_URL).map(address),
  paymentLogo: address(env.VITE_PAYMENT_LOGO),
  /** Whom members call to learn how to support the club. */
  supportNumbers: listed(env.VITE_SUPPORT_NUMBERS),
  /**
   * Words in the names of hosts that have no pictures: an address there leads to a page, even if it ends with ".jpg".
   */
  pageHosts: listed(env.VITE_PAGE_HOSTS),
  shortLinkService: address(env.VITE_SHORT_LINK_SERVICE),
  templateStorage: { '1': address(env.VITE_TEMPLATE_STORAGE_1), '2': address(env.VITE_TEMPLATE_STORAGE_2) },
  flagImage: address(env.VITE_DEFAULT_FLAG_IMAGE),
  mapTiles: env.VITE_MAP_TILES ?? '',
  mapTilesCredit: env.VITE_MAP_TILES_CREDIT ?? '',
  placesUrl: address(env.VITE_PLACES_URL),
  placesKey: env.VITE_PLACES_KEY ?? '',
  /** Translates posts; without an address none is translated, and no text leaves the app for it. */
  translateUrl: address(env.VITE_TRANSLATE_URL),
  translateKey: env.VITE_TRANSLATE_KEY ?? '',
  /** Registration link of the partner's competition, up to and with its "?". */
  winCompeteUrl: address(env.VITE_WIN_COMPETE_URL),
  /** Address that opens a chat with the number put behind it. */
  whatsappChat: env.VITE_WHATSAPP_CHAT ?? '',
  googleClientId: env.VITE_GOOGLE_CLIENT_ID ?? '',
  /** Google knows the iPhone's app by another id. */
  googleClientIdIOS: env.VITE_GOOGLE_CLIENT_ID_IOS ?? '',
  appleClientId: env.VITE_APPLE_CLIENT_ID ?? '',
  developerPages: __DEVELOPER_PAGES__,
  storePages: {
    '1': { ios: env.VITE_APP_STORE_1 ?? '', android: env.VITE_PLAY_STORE_1 ?? '' },
    '2': { ios: env.VITE_APP_STORE_2 ?? '', android: env.VITE_PLAY_STORE_2 ?? '' },
  },
};

/** Picks the flavour's value from a pair of settings: "3" goes with "2", an unknown flavour has none. */
export function byFlavour<T>(values: { '1': T; '2': T }, applicationId: string): T | undefined {
  if (applicationId === '1') return values['1'];
  return applicationId === '2' || applicationId === '3' ? values['2'] : undefined;
}
