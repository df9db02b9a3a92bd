import { label } from '@/core/LanguageLabels';

/** Names a picture by its place among others. */
export const photoOf = (index: number, total: number): string =>
  label('app_str_photo_of', 'Photo {index} of {total}')
    .replace('{index}', String(index + 1))
    .replace('{total}', String(total));
