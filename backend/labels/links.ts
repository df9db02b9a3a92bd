import type { Labels } from '.';

export const labels: Labels = {
  app_str_link_not_opened: ['This link can’t be opened.', 'यह लिंक नहीं खुल सकता।'],
  app_str_open_in_browser: ['Open in browser', 'ब्राउज़र में खोलें'],
  app_str_load_anew: ['Load again', 'फिर से लोड करें'],
  app_str_page_stays_empty: ['Page stays empty?', 'पेज खाली है?'],
  app_str_want_to_exit: ['Do you want to exit', 'क्या आप बाहर जाना चाहते हैं'],
  app_str_exit_closes_page: ['This closes the web page, not the app.', 'इससे वेब पेज बंद होता है, ऐप नहीं।'],
  app_str_yes: ['Yes', 'हाँ'],
  app_str_no: ['No', 'नहीं'],

  app_str_about_us: ['About us', 'हमारे बारे में'],
  app_str_about_us_contant: [
    'We bring the members of our community together: neighbours, families and the businesses they run. Find a shop, join a group, lend a hand, and hear what is going on around you.',
    'हम अपने समुदाय के सदस्यों को जोड़ते हैं: पड़ोसी, परिवार और उनके व्यवसाय। दुकान खोजें, समूह से जुड़ें, मदद करें और जानें कि आपके आसपास क्या हो रहा है।',
  ],
  app_str_about_us_email: ['hello@example.com', 'hello@example.com'],
  app_str_privacy_policy: ['Privacy policy', 'गोपनीयता नीति'],

  app_str_details: ['Details', 'विवरण'],

  app_str_share_copied: [
    'Copied. Paste it wherever you want to share it.',
    'कॉपी हो गया। जहाँ साझा करना हो, वहाँ पेस्ट करें।',
  ],
  app_str_hi_check_out: ['Hi, check out ', 'नमस्ते, यह देखें: '],
  app_str_share_content: [
    'Join our community app and find members and businesses near you.',
    'हमारे समुदाय के ऐप से जुड़ें और अपने आसपास के सदस्य और व्यवसाय खोजें।',
  ],

  app_str_from_camera: ['From Camera', 'कैमरे से'],
  app_str_from_gallery: ['From Gallery', 'गैलरी से'],
  app_str_crop: ['Crop', 'क्रॉप करें'],
  app_str_crop_original: ['Original', 'मूल'],
  app_str_crop_square: ['Square', 'वर्गाकार'],
  app_str_crop_zoom: ['Zoom', 'ज़ूम'],
  app_str_crop_done: ['Done', 'हो गया'],
  app_str_photo_not_opened: ['The picture could not be opened.', 'तस्वीर नहीं खुल सकी।'],
  app_str_document_info_5pm: [
    'You can select single document and maximum size is 5mb.',
    'आप एक दस्तावेज़ चुन सकते हैं, अधिकतम आकार 5mb है।',
  ],
  app_str_document_kind: ['Files of this kind can’t be used here.', 'इस प्रकार की फ़ाइल यहाँ नहीं चलती।'],
};
