import { fileNameIn } from '@/platform/pictureFiles';

/** What the app shows by itself. */
export type FileKind = 'picture' | 'pdf';

const PICTURE = /\.(jpe?g|png|gif|webp|svg|avif|bmp)$/i;

/** What a file is by the ending of its name, or of its address's path; null for what other apps have to open. */
export function fileKind(file: string | File): FileKind | null {
  const name = typeof file === 'string' ? fileNameIn(file) : file.name;
  if (/\.pdf$/i.test(name)) return 'pdf';
  return PICTURE.test(name) ? 'picture' : null;
}
