import type { Labels } from '.';

export const labels: Labels = {
  app_str_photos_not_allowed: [
    'Please allow the app to add photos in the settings of your phone.',
    'कृपया अपने फ़ोन की सेटिंग में ऐप को फ़ोटो जोड़ने दें।',
  ],
  app_str_camera_refused: [
    'Please allow the app to use the camera. It reads codes with it.',
    'कृपया ऐप को कैमरा इस्तेमाल करने दें। वह इससे कोड पढ़ता है।',
  ],
  app_str_camera_missing: ['No camera was found on this device.', 'इस डिवाइस पर कोई कैमरा नहीं मिला।'],
  app_str_camera_failed: [
    'The camera can’t be used at the moment. Another app may be using it.',
    'कैमरा अभी इस्तेमाल नहीं हो सकता। शायद कोई दूसरा ऐप उसे इस्तेमाल कर रहा है।',
  ],
  app_str_open_settings: ['Open settings', 'सेटिंग खोलें'],
};
