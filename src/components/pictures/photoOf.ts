import { label } from '@/core/LanguageLabels';

/** Names a picture by its place, as "Photo 2 of 5". `index` counts from 0. */
export const photoOf = (index: number, total: number): string =>
  label('app_str_photo_of', 'Photo {index} of {total}')
    .replace('{index}', String(index + 1))
    .replace('{total}', String(total));
