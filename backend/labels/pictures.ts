import type { Labels } from '.';

export const labels: Labels = {
  app_str_close: ['Close', 'बंद करें'],
  app_str_next: ['Next', 'आगे'],
  app_str_previous: ['Previous', 'पीछे'],
  app_str_next_page: ['Next page', 'अगला पेज'],
  app_str_previous_page: ['Previous page', 'पिछला पेज'],
  app_str_loading: ['Loading', 'लोड हो रहा है'],
  app_str_photos: ['Photos', 'तस्वीरें'],
  app_str_photo_of: ['Photo {index} of {total}', 'तस्वीर {index} / {total}'],
  app_str_photo_not_loaded: ['This photo could not be loaded', 'यह तस्वीर लोड नहीं हो सकी'],
  app_str_save_image: ['Save to phone', 'फ़ोन में सेव करें'],
  app_str_save_image_to_device: ['Photo saved to this device', 'तस्वीर इस डिवाइस में सेव हो गई'],
  app_str_already_downloaded: ['Already downloaded file', 'फ़ाइल पहले से डाउनलोड है'],
  app_str_save_image_failed: [
    'The photo could not be saved. Please try again.',
    'तस्वीर सेव नहीं हो सकी। कृपया फिर कोशिश करें।',
  ],
  app_str_edit: ['Edit', 'बदलें'],
  app_str_delete: ['Delete', 'हटाएँ'],
  app_str_marketplace_video: ['Video', 'वीडियो'],
  app_str_play_video: ['Play video', 'वीडियो चलाएं'],
  app_str_video_not_playable: ['This video can’t be played', 'यह वीडियो नहीं चल सकता'],
  app_str_reviews: ['reviews', 'समीक्षाएँ'],
  app_str_capture_failed: ['A picture is missing. Please try again.', 'एक तस्वीर नहीं मिली। कृपया फिर कोशिश करें।'],
  app_str_share_downloaded: ['The picture is among your downloads.', 'तस्वीर आपके डाउनलोड में है।'],
};
