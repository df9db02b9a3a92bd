import { fileNameIn } from '@/platform/pictureFiles';

/** Returns the business that a scanned address names; null for any other text. */
export function businessOfCode(text: string): { id: string; name: string } | null {
  const [, query = ''] = /\?([^#]*)/.exec(text) ?? [];
  const id = new URLSearchParams(query).get('business_id');
  return id ? { id, name: fileNameIn(text) } : null;
}
