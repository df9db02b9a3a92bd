import { useCallback, useEffect, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { MyApp } from '@/core/MyApp';
import type { Position } from '@/platform/location';

type Place = Position | 'searching' | 'missing';

/** Where the member is, asking for the permission if need be, and the function that tries again. */
export function usePosition(): [Place, () => Promise<void>] {
  const [place, setPlace] = useState<Place>('searching');
  const search = useCallback(async () => {
    setPlace('searching');
    setPlace((await findPosition()) ?? 'missing');
  }, []);
  useEffect(() => void search(), [search]);
  return [place, search];
}

/** Reads the position, or says why there is none. */
export async function findPosition(): Promise<Position | null> {
  const location = new LocData();
  const position = await location.getLocationData().catch(() => null);
  if (!position && location.serviceEnabled) explain(location.permission);
  return position;
}

function explain(permission: LocData['permission']): void {
  if (permission === 'denied') {
    MyApp.showToast(label('app_str_allow_location', 'Please allow the location permission.'));
  }
  if (permission === 'deniedForever') {
    const text =
      'You can not view nearby businesses because Location permissions are permanently denied, You can allow from app settings.';
    MyApp.showToast(label('app_str_location_denied_forever', text), { long: true });
  }
}
