import { openAppSettings } from './appSettings';
import { isIOS, isPhone } from './device';

/** One of the platform's answers to "may the app know where it is?". */
export type LocationPermission = 'granted' | 'limited' | 'denied' | 'deniedForever';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface LocationService {
  serviceEnabled(): Promise<boolean>;
  /** Asks the user to switch the location on, where the platform lets an app ask. */
  requestService(): Promise<boolean>;
  permission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  position(): Promise<Position>;
  /** Opens the phone's settings if only they can still tell the app where it is; false where asking is enough. */
  openSettings(): Promise<boolean>;
}

const PATIENCE = { timeout: 10_000, maximumAge: 60_000 };

function browserPosition(): Promise<Position> {
  return new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      // A record of our own: the browser's loses its values when it is copied.
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
      PATIENCE,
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
  // A browser asks when the position is read; it has no question of its own. No position is no refusal.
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

/** Capacitor's location plugin fails its permission calls while the device's location is switched off. */
const phone: LocationService = {
  async serviceEnabled() {
    const { Geolocation } = await import('@capacitor/geolocation');
    return Geolocation.checkPermissions().then(
      () => true,
      () => false,
    );
  },
  // Android asks to switch it on when the position is read.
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
    return (await Geolocation.getCurrentPosition(PATIENCE)).coords;
  },
  async openSettings() {
    const isRefused = await phone.permission().then(
      (permission) => permission === 'deniedForever',
      // Switched off: an iPhone has no question for that.
      () => isIOS,
    );
    return isRefused && openAppSettings();
  },
};

export const locationService: LocationService = isPhone ? phone : browser;
