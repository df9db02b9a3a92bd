import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { isIOS } from '@/platform/device';
import { chooseFile } from '@/platform/photos';
import { hasEnding } from './hasEnding';

const LARGEST = 5_120_000;
const DOCUMENTS = ['.pdf', '.txt', '.doc', '.docx', '.xls', '.xlsx'];
const LARGEST_RESUME = 2_048_000;
const RESUMES = ['.pdf', '.csv', '.doc', '.docx'];
const SCANS = ['.pdf', '.png', '.jpg', '.jpeg'];

const unusable = () => label('app_str_document_kind', 'Files of this kind can’t be used here.');

/** Gets one document from the member; its name and the file itself go to the callback. */
export class FilePick {
  readonly #onFile: (name: string, file: File) => void;

  constructor(onFile: (name: string, file: File) => void) {
    this.#onFile = onFile;
  }

  pickDocument(): Promise<void> {
    return this.#pick(DOCUMENTS);
  }

  /** Asks for a document as a file or as a photo; on an iPhone only as a photo. */
  pickCustomDocument(): Promise<void> {
    return isIOS ? this.#pick([]) : this.#pick(SCANS);
  }

  /** Asks for a file of any size. If its name has none of these endings, the member reads `refusal`. */
  pickWithEnding(endings: readonly string[], refusal: string): Promise<void> {
    return this.#pick(endings, refusal, Infinity);
  }

  /** Asks for a resume. If it is too large, `onTooLarge` has to remove an earlier one: members would send that. */
  async pickResume(onTooLarge: () => void): Promise<void> {
    const file = await chooseFile(RESUMES.join(','));
    if (!file) MyApp.showSnackBar(label('app_str_resume_empty', 'Resume is mandatory'));
    else if (!hasEnding(file, RESUMES)) MyApp.showToast(unusable());
    else if (file.size > LARGEST_RESUME) {
      MyApp.showSnackBar(label('app_str_filesize_info', 'The file must not be larger than 2 MB'));
      onTooLarge();
    } else this.#onFile(file.name, file);
  }

  /** Asks for a file with one of these endings. Without endings, any picture will do. */
  async #pick(endings: readonly string[], refusal = unusable(), largest = LARGEST): Promise<void> {
    const file = await chooseFile(endings.join(',') || 'image/*');
    if (!file) return;
    const fits = endings.length === 0 ? file.type.startsWith('image/') : hasEnding(file, endings);
    if (!fits) MyApp.showToast(refusal);
    else if (file.size > largest) {
      const text = 'You can select single document and maximum size is 5mb.';
      MyApp.showToast(label('app_str_document_info_5pm', text));
    } else this.#onFile(file.name, file);
  }
}
