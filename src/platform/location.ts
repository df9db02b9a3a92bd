import { openAppSettings } from './appSettings';
import { isIOS, isPhone } from './device';

/** Whether the app may know where the device is. `limited` means: only roughly. */
export type LocationPermission = 'granted' | 'limited' | 'denied' | 'deniedForever';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface LocationService {
  serviceEnabled(): Promise<boolean>;
  /** Asks the member to switch the location on, where the platform allows that. */
  requestService(): Promise<boolean>;
  permission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  position(): Promise<Position>;
  /** Opens the phone's settings if the location can only be allowed there. False if the app can still ask. */
  openSettings(): Promise<boolean>;
}

const TIMEOUT = { timeout: 10_000, maximumAge: 60_000 };

function browserPosition(): Promise<Position> {
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      // The browser's own record would lose its values when it is copied.
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
      TIMEOUT,
    ),
  );
}

const browser: LocationService = {
  serviceEnabled: async () => 'geolocation' in navigator,
  requestService: async () => 'geolocation' in navigator,
  async permission() {
    const state = (await navigator.permissions?.query({ name: 'geolocation' }))?.state;
    if (state === 'granted') return 'granted';
    return state === 'denied' ? 'deniedForever' : 'denied';
  },
  // Browsers ask when the position is read. If that fails for another reason than a refusal, the app has the
  // permission.
  requestPermission: () =>
    browserPosition().then(
      () => 'granted',
      ({ code, PERMISSION_DENIED }) => (code === PERMISSION_DENIED ? 'denied' : 'granted'),
    ),
  position: browserPosition,
  openSettings: async () => false,
};

function permissionOf(state: { location: string; coarseLocation: string }): LocationPermission {
  if (state.location === 'granted') return 'granted';
  if (state.coarseLocation === 'granted') return 'limited';
  return state.location === 'denied' ? 'deniedForever' : 'denied';
}

/** The location of phones. The plugin's calls for the permission fail while the device's location is switched off. */
const phone: LocationService = {
  async serviceEnabled() {
    const { Geolocation } = await import('@capacitor/geolocation');
    return Geolocation.checkPermissions().then(
      () => true,
      () => false,
    );
  },
  // Android asks to switch the location on when the position is read.
  requestService: () =>
    phone.position().then(
      () => true,
      () => phone.serviceEnabled(),
    ),
  async permission() {
    const { Geolocation } = await import('@capacitor/geolocation');
    return permissionOf(await Geolocation.checkPermissions());
  },
  async requestPermission() {
    const { Geolocation } = await import('@capacitor/geolocation');
    return permissionOf(await Geolocation.requestPermissions());
  },
  async position() {
    const { Geolocation } = await import('@capacitor/geolocation');
    return (await Geolocation.getCurrentPosition(TIMEOUT)).coords;
  },
  async openSettings() {
    const isRefused = await phone.permission().then(
      (permission) => permission === 'deniedForever',
      // The location is switched off. An iPhone can't ask to switch it on.
      () => isIOS,
    );
    return isRefused && openAppSettings();
  },
};

export const locationService: LocationService = isPhone ? phone : browser;
