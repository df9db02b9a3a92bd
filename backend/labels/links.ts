import type { Labels } from '.';

export const labels: Labels = {
  app_str_link_not_opened: ['यह लिंक नहीं खुल सकता।', ''],
  app_str_open_in_browser: ['ब्राउज़र में खोलें', ''],
  app_str_load_anew: ['फिर से लोड करें', ''],
  app_str_page_stays_empty: ['पेज खाली है?', ''],
  app_str_want_to_exit: ['क्या आप बाहर जाना चाहते हैं', ''],
  app_str_exit_closes_page: ['इससे वेब पेज बंद होता है, ऐप नहीं।', ''],
  app_str_yes: ['हाँ', ''],
  app_str_no: ['नहीं', ''],
  app_str_page_wants: ['क्या यह पेज इसका उपयोग कर सकता है?', ''],
  app_str_camera: ['कैमरा', ''],
  app_str_microphone: ['माइक्रोफ़ोन', ''],

  app_str_about_us: ['हमारे बारे में', ''],
  app_str_about_us_contant: [
    'हम अपने समुदाय के सदस्यों को जोड़ते हैं: पड़ोसी, परिवार और उनके व्यवसाय। दुकान खोजें, समूह से जुड़ें, मदद करें और जानें कि आपके आसपास क्या हो रहा है।',
    '',
    'We bring the members of our community together: neighbours, families and the businesses they run. Find a shop, join a group, lend a hand, and hear what is going on around you.',
  ],
  app_str_about_us_email: ['hello@example.com', '', 'hello@example.com'],
  app_str_privacy_policy: ['गोपनीयता नीति', ''],

  app_str_details: ['विवरण', ''],

  app_str_share_copied: ['कॉपी हो गया। जहाँ साझा करना हो, वहाँ पेस्ट करें।', ''],
  app_str_hi_check_out: ['नमस्ते, यह देखें: ', '', 'Hi, check out '],
  app_str_share_content: [
    'हमारे समुदाय के ऐप से जुड़ें और अपने आसपास के सदस्य और व्यवसाय खोजें।',
    '',
    'Join our community app and find members and businesses near you.',
  ],

  app_str_from_camera: ['कैमरे से', ''],
  app_str_from_gallery: ['गैलरी से', ''],
  app_str_crop: ['क्रॉप करें', ''],
  app_str_crop_original: ['मूल', ''],
  app_str_crop_square: ['वर्गाकार', ''],
  app_str_crop_zoom: ['ज़ूम', ''],
  app_str_crop_done: ['हो गया', ''],
  app_str_photo_not_opened: ['तस्वीर नहीं खुल सकी।', ''],
  app_str_shared_not_opened: ['साझा की गई एक फ़ाइल नहीं खुल सकी।', ''],
  app_str_camera_not_allowed: ['ऐप कैमरा इस्तेमाल नहीं कर सकता। अपने फ़ोन की सेटिंग में इसकी अनुमति दें।', ''],
  app_str_document_info_5pm: [
    'आप एक दस्तावेज़ चुन सकते हैं, अधिकतम आकार 5mb है।',
    '',
    'You can select single document and maximum size is 5mb.',
  ],
  app_str_document_kind: ['इस प्रकार की फ़ाइल यहाँ नहीं चलती।', ''],
};
