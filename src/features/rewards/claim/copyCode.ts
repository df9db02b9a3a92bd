import { label } from '@/core/LanguageLabels';
import { MyApp } from '@/core/MyApp';
import { copyText } from '@/platform/share';

export const copyCode = (code: string): Promise<void> =>
  copyText(code).then(() => MyApp.showSnackBar(label('app_str_copied', 'Copied')), MyApp.showFailure);
