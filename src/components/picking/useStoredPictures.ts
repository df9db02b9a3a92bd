import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { Failure } from '@/core/failures';
import { label } from '@/core/LanguageLabels';
import { fetchDocument, fetchPicture } from '@/platform/pictureFiles';
import { photoOf } from '../pictures/photoOf';

export interface StoredFiles {
  /** A message for each file that couldn't be loaded. */
  problems: readonly string[];
  /** Loads those files again. */
  retry: () => Promise<unknown>;
  /**
   * Returns all files in their order, or those of `wanted`, once they are loaded. If one can't be, fails and scrolls to
   * the notice.
   */
  files: (wanted?: readonly (string | File)[]) => Promise<File[]>;
  /** The element that shows the problems. */
  notice: RefObject<HTMLDivElement | null>;
}

interface Kind {
  fetchFile: (address: string, stop: AbortController) => Promise<File>;
  /** Says which of `total` files couldn't be loaded. */
  problemOf: (index: number, total: number) => string;
}

const PICTURES: Kind = {
  fetchFile: fetchPicture,
  problemOf: (index, total) =>
    `${photoOf(index, total)}: ${label('app_str_photo_not_loaded', 'This photo could not be loaded')}`,
};
const DOCUMENTS: Kind = {
  fetchFile: fetchDocument,
  problemOf: () => label('app_str_document_not_loaded', 'The document could not be loaded'),
};

let lastFile: Promise<unknown> = Promise.resolve();

/** Fetches a file once those before it are there or have failed: on a slow line, files side by side all come late. */
function inTurn(fetchFile: () => Promise<File>): Promise<File> {
  const file = lastFile.then(fetchFile);
  lastFile = file.catch(() => {});
  return file;
}

/**
 * Loads the pictures of a record for a form, which has to send them again as files. The list has their addresses, and
 * the form may add to it and remove from it.
 */
export const useStoredPictures = (pictures: readonly (string | File)[]): StoredFiles =>
  useStoredFiles(pictures, PICTURES);

/** As `useStoredPictures`, for documents. */
export const useStoredDocuments = (documents: readonly (string | File)[]): StoredFiles =>
  useStoredFiles(documents, DOCUMENTS);

function useStoredFiles(files: readonly (string | File)[], { fetchFile, problemOf }: Kind): StoredFiles {
  const [copies] = useState(() => new Map<string, Promise<File>>());
  /** Stops the downloads that aren't finished, by address. */
  const [stops] = useState(() => new Map<string, AbortController>());
  const [missing, setMissing] = useState<readonly string[]>([]);

  const fetchCopy = useCallback(
    (address: string): Promise<File> => {
      const stop = new AbortController();
      const copy = inTurn(() => fetchFile(address, stop));
      copies.set(address, copy);
      stops.set(address, stop);
      const end = (failed: string[]) => {
        if (stops.get(address) !== stop) return;
        stops.delete(address);
        setMissing((before) => [...before.filter((one) => one !== address), ...failed]);
      };
      copy.then(
        () => end([]),
        () => end([address]),
      );
      return copy;
    },
    [copies, stops, fetchFile],
  );
  const before = useRef(files);
  useEffect(() => {
    // Saving shouldn't wait for a picture that the member has removed.
    for (const file of before.current) {
      if (typeof file !== 'string' || files.includes(file) || !stops.has(file)) continue;
      stops.get(file)!.abort();
      stops.delete(file);
      copies.delete(file);
    }
    before.current = files;
    for (const file of files) {
      if (typeof file === 'string' && !copies.has(file)) void fetchCopy(file);
    }
  }, [files, copies, stops, fetchCopy]);
  useEffect(
    () => () => {
      for (const stop of stops.values()) stop.abort();
    },
    [stops],
  );

  const notice = useRef<HTMLDivElement>(null);
  // The notice is drawn after the first failure, so scrolling to it has to wait for that.
  const [failures, setFailures] = useState(0);
  useEffect(() => {
    if (failures > 0) notice.current?.scrollIntoView({ block: 'center' });
  }, [failures]);

  const fileAt = (file: string | File, index: number, { length }: readonly unknown[]): File | Promise<File> => {
    if (typeof file !== 'string') return file;
    const copy = (!missing.includes(file) && copies.get(file)) || fetchCopy(file);
    return copy.catch(() => {
      throw new Failure(problemOf(index, length));
    });
  };
  return {
    problems: files.flatMap((file, index) => (missing.includes(file as string) ? problemOf(index, files.length) : [])),
    retry: () => Promise.allSettled(missing.filter((address) => files.includes(address)).map(fetchCopy)),
    files: (wanted = files) =>
      Promise.all(wanted.map(fileAt)).catch((failure) => {
        setFailures((count) => count + 1);
        throw failure;
      }),
    notice,
  };
}
