import { ask } from '@/api/ask';
import type { PlaceData } from '@/api/places';
import { updateUserLocation } from '@/api/village';
import { globals } from '@/core/globals';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import type { LoginData } from '@/core/LoginData';
import { MyApp } from '@/core/MyApp';
import { keepProfile } from '@/core/member';
import { forThisMember } from '@/core/memberValue';
import { Pref } from '@/core/Pref';
import { textOf } from '@/core/record';
import { positionOf } from '@/platform/directions';
import { locationService, type Position } from '@/platform/location';
import { findPlace } from './findPlace';

/** Joins the names that a place has, from the nearest to the widest. */
export const addressOf = (...names: unknown[]): string => names.map(textOf).filter(Boolean).join(', ');

async function keepCentre({ latitude, longitude }: Position): Promise<void> {
  await Pref.setString(Pref.currentLat, String(latitude));
  await Pref.setString(Pref.currentLong, String(longitude));
}

/** Makes the place the member's village, once the back end has agreed. */
export async function moveTo(place: PlaceData): Promise<void> {
  const { id, city, district, state, country, pincode } = place;
  await ask(updateUserLocation, { userId: globals.userID, locationId: id });
  // The place's dialling code isn't taken along: the member's belongs to their phone.
  await keepProfile({ location_id: id, city, district, state, country, pincode });
  const centre = positionOf(place);
  if (centre) await keepCentre(centre);
}

/** Returns the middle of the member's village: as the device has stored it, else that of its district. */
export async function findCentre({ location_id, district }: LoginData): Promise<Position | null> {
  const latitude = await Pref.getString(Pref.currentLat);
  const kept = positionOf({ latitude, longitude: await Pref.getString(Pref.currentLong) });
  if (kept || textOf(district) === '') return kept;
  const found = await forThisMember(findDistrict(textOf(district)));
  // The member may have chosen another village meanwhile.
  if (found && (await Pref.getUserData()).location_id === location_id) await keepCentre(found);
  return found;
}

function findDistrict(name: string): Promise<Position | null> {
  MyApp.showToast(label('app_str_fetching_geo_location', 'Fetching your geo location'));
  return findPlace(name);
}

/** Returns where the member is. Without `mayAsk`, null unless the app may know that already. */
export async function findMember(mayAsk: boolean): Promise<Position | null> {
  if (!mayAsk && (await locationService.permission()) !== 'granted') return null;
  return new LocData().getLocationData();
}
