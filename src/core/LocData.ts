/*
 * Goes through service, permission and position in that order. A refusal on the way returns the
 * last position read and leaves globals as they are.
 */
import { type LocationPermission, type LocationService, locationService, type Position } from '@/platform/location';
import { globals } from './globals';

/** Reads the device's position, and stores it in `globals`, from where every request takes it. */
export class LocData {
  serviceEnabled = false;
  permission: LocationPermission = 'denied';
  /** The last position read, if any was. */
  position: Position | null = null;
  readonly #service: LocationService;

  constructor(service: LocationService = locationService) {
    this.#service = service;
  }

  async getLocationData(): Promise<Position | null> {
    // Asks to switch the service on only if it is off.
    this.serviceEnabled = (await this.#service.serviceEnabled()) || (await this.#service.requestService());
    if (!this.serviceEnabled) return this.position;
    this.permission = await this.#service.permission();
    // Any other permission, 'deniedForever' included, goes on to position(), and an error there
    // reaches the caller.
    if (this.permission === 'denied') {
      this.permission = await this.#service.requestPermission();
      if (this.permission !== 'granted' && this.permission !== 'limited') return this.position;
    }
    this.position = await this.#service.position();
    // If the service gives no position, both values become '0.0'.
    globals.currentLatitude = String(this.position?.latitude ?? '0.0');
    globals.currentLongitude = String(this.position?.longitude ?? '0.0');
    return this.position;
  }
}
