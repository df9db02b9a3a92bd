import { useCallback, useEffect, useState } from 'react';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { fetchPicture } from '@/platform/pictureFiles';
import { photoOf } from '../pictures/photoOf';

export interface StoredPictures {
  /** Names each picture that can't be had, for the member. */
  problems: readonly string[];
  /** Tries to get those again. */
  retry: () => Promise<unknown>;
  /** All pictures in their order, once they are there. Fails while one can't be had. */
  files: () => Promise<File[]>;
}

/**
 * For forms that send a record's pictures again: fetches copies of those that the list holds by their addresses.
 * The form adds to the list and takes out of it as it likes.
 */
export function useStoredPictures(pictures: readonly (string | File)[]): StoredPictures {
  const [copies] = useState(() => new Map<string, Promise<File>>());
  const [missing, setMissing] = useState<readonly string[]>([]);

  const fetchCopy = useCallback(
    (address: string): Promise<File> => {
      const copy = fetchPicture(address);
      copies.set(address, copy);
      const others = (before: readonly string[]) => before.filter((one) => one !== address);
      copy.then(
        () => setMissing(others),
        () => setMissing((before) => [...others(before), address]),
      );
      return copy;
    },
    [copies],
  );
  useEffect(() => {
    for (const picture of pictures) {
      if (typeof picture === 'string' && !copies.has(picture)) void fetchCopy(picture);
    }
  }, [pictures, copies, fetchCopy]);

  const problemAt = (index: number) =>
    `${photoOf(index, pictures.length)}: ${label('app_str_photo_not_loaded', 'This photo could not be loaded')}`;
  const fileAt = (picture: string | File, index: number): File | Promise<File> => {
    if (typeof picture !== 'string') return picture;
    const copy = missing.includes(picture) ? fetchCopy(picture) : copies.get(picture)!;
    return copy.catch(() => {
      throw new Failure(problemAt(index));
    });
  };
  return {
    problems: pictures.flatMap((picture, index) => (missing.includes(picture as string) ? problemAt(index) : [])),
    retry: () => Promise.allSettled(missing.map(fetchCopy)),
    files: () => Promise.all(pictures.map(fileAt)),
  };
}
