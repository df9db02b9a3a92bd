import { useCallback, useEffect, useState } from 'react';
import { label } from '@/core/LanguageLabels';
import { LocData } from '@/core/LocData';
import { MyApp } from '@/core/MyApp';
import { onResume } from '@/platform/lifecycle';
import { locationService, type Position } from '@/platform/location';

/** "asking": the member hasn't allowed the app yet to know their position. */
export type Place = Position | 'searching' | 'asking' | 'missing';

/** Returns where the member is, and the function for the button "Enable location". */
export function usePosition(): [Place, enable: () => Promise<void>] {
  const [place, setPlace] = useState<Place>('searching');

  const search = useCallback(async () => {
    setPlace((await permission()) === 'denied' ? 'asking' : 'searching');
    setPlace((await findPosition()) ?? 'missing');
  }, []);
  useEffect(() => void search(), [search]);

  const isMissing = place === 'missing';
  useEffect(() => {
    if (!isMissing) return;
    // The member may have allowed it in the phone's settings.
    return onResume(async () => {
      const answer = await permission();
      if (answer === 'granted' || answer === 'limited') await search();
    });
  }, [isMissing, search]);

  const enable = async () => {
    if (!(await locationService.openSettings())) await search();
  };
  return [place, enable];
}

/** Returns whether the app may know the position. Null on phones whose location is switched off. */
const permission = () => locationService.permission().catch(() => null);

/** Finds the position. Null if there is none; the member is told if a permission is missing. */
export async function findPosition(): Promise<Position | null> {
  const location = new LocData();
  const position = await location.getLocationData().catch(() => null);
  if (!position && location.serviceEnabled) explain(location.permission);
  return position;
}

function explain(answer: LocData['permission']): void {
  if (answer === 'denied') {
    MyApp.showToast(label('app_str_allow_location', 'Please allow the location permission.'));
  }
  if (answer === 'deniedForever') {
    const text =
      'You can not view nearby businesses because Location permissions are permanently denied, You can allow from app settings.';
    MyApp.showToast(label('app_str_location_denied_forever', text), { long: true });
  }
}
