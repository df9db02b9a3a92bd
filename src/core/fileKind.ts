import { fileNameIn } from '@/platform/pictureFiles';

/** The kinds of files that the app can show itself. */
export type FileKind = 'picture' | 'pdf';

const PICTURE = /\.(jpe?g|png|gif|webp|svg|avif|bmp)$/i;

/** Returns the kind of a file, by the ending of its name or address. Null if another app has to open the file. */
export function fileKind(file: string | File): FileKind | null {
  const name = typeof file === 'string' ? fileNameIn(file) : file.name;
  if (/\.pdf$/i.test(name)) return 'pdf';
  return PICTURE.test(name) ? 'picture' : null;
}
