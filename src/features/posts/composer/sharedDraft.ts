import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { type Draft, MOST_PICTURES, newDraft } from './draft';

/** What a new post begins with, if it was made on another page or shared into the app. */
export interface Shared {
  contentType?: 'text' | 'image';
  contents?: string;
  /** The web address to which a button of the post leads. */
  link?: string;
  files?: readonly File[];
  /** Whether the picture is that of a quote. Its text then comes with it. */
  isFromQuote?: boolean;
}

const isPicture = ({ type }: File): boolean => type.startsWith('image/');

/** Returns a new post with what was shared. */
export function sharedDraft({ contentType, contents = '', link = '', files = [], isFromQuote }: Shared): Draft {
  if (contentType !== 'image') return { ...newDraft(contents, []), link };
  const pictures = files.filter(isPicture).slice(0, MOST_PICTURES);
  return newDraft(isFromQuote && pictures.length > 0 ? contents : '', pictures);
}

/** Says which of the shared files a post can't have. */
export function tellWhatIsLeftOut({ files = [] }: Shared): void {
  const pictures = files.filter(isPicture);
  if (pictures.length < files.length) {
    MyApp.showToast(label('app_str_document_kind', 'Files of this kind can’t be used here.'));
  }
  if (pictures.length > MOST_PICTURES) warnOfPictures();
}

export const warnOfPictures = () =>
  MyApp.showToast(label('app_str_upload_post_image_warning', 'You can add up to 4 photos.'));
