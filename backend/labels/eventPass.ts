/*
 * Hindi texts for saving an event pass and scanning its code; refused, missing and busy cameras
 * differ, as each needs another remedy.
 */
import type { Labels } from '.';

export const labels: Labels = {
  app_str_photos_not_allowed: ['कृपया अपने फ़ोन की सेटिंग में ऐप को फ़ोटो जोड़ने दें।', ''],
  app_str_camera_refused: ['कृपया ऐप को कैमरा इस्तेमाल करने दें। वह इससे कोड पढ़ता है।', ''],
  app_str_camera_missing: ['इस डिवाइस पर कोई कैमरा नहीं मिला।', ''],
  app_str_camera_failed: ['कैमरा अभी इस्तेमाल नहीं हो सकता। शायद कोई दूसरा ऐप उसे इस्तेमाल कर रहा है।', ''],
  app_str_open_settings: ['सेटिंग खोलें', ''],
};
