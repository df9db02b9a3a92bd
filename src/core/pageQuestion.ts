import type { PageQuestion } from '@/platform/inAppBrowser';
import { label } from './LanguageLabels';

/** The question to the member before a web page may use their location, camera or microphone. */
export const pageQuestion = (): PageQuestion => ({
  text: label('app_str_page_wants', 'May this page use this?'),
  yes: label('app_str_yes', 'Yes'),
  no: label('app_str_no', 'No'),
  place: label('app_str_location', 'Location'),
  camera: label('app_str_camera', 'Camera'),
  microphone: label('app_str_microphone', 'Microphone'),
});
