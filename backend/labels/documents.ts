import type { Labels } from '.';

export const labels: Labels = {
  app_str_loading_pdf: ['Loading pdf...', 'पीडीएफ़ लोड हो रहा है...'],
  app_str_loading_image: ['Loading image...', 'चित्र लोड हो रहा है...'],
  app_str_file_not_shown_here: ['This file can’t be shown here.', 'यह फ़ाइल यहाँ नहीं दिखाई जा सकती।'],
  app_str_open_elsewhere: ['Open with another app', 'किसी दूसरे ऐप से खोलें'],
  app_str_pdf_page: ['Page {page} of {count}', '{count} में से पृष्ठ {page}'],
};
