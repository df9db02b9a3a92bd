/*
 * Gathers the words for opening links and web pages inside the app, for the about page, for
 * sharing, and for choosing and cropping pictures or documents. Most entries leave English to the
 * app. Five have a third text, and those are what labelsIn('en') returns from here. One of them
 * invites others to the app and takes its address from the caller of labelsIn.
 */
import type { Labels } from '.';

/**
 * app_str_share_content is the text that uses {address}. labelsIn replaces the first occurrence in
 * a text, so one per language is the limit, and a call without an address leaves nothing after the
 * colon. app_str_hi_check_out ends in a space in all three languages; nothing trims it, and
 * without it whatever is appended would stick to the last word. app_str_about_us_email repeats one
 * value three times because labelsIn doesn't fall back from one language to another. The 5 MB in
 * app_str_document_info_5pm is wording and checks no file.
 */
export const labels: Labels = {
  app_str_link_unknown: ['यह लिंक अब मान्य नहीं है।', 'આ લિંક હવે માન્ય નથી.'],
  app_str_link_not_opened: ['यह लिंक नहीं खुल सकता।', 'આ લિંક ખૂલી શકતી નથી.'],
  app_str_open_in_browser: ['ब्राउज़र में खोलें', 'બ્રાઉઝરમાં ખોલો'],
  app_str_load_anew: ['फिर से लोड करें', 'ફરી લોડ કરો'],
  app_str_page_stays_empty: ['पेज ख़ाली है?', 'પેજ ખાલી છે?'],
  app_str_want_to_exit: ['क्या आप बाहर जाना चाहते हैं?', 'શું તમે બહાર નીકળવા માંગો છો?'],
  app_str_exit_closes_page: ['इससे वेब पेज बंद होता है, ऐप नहीं।', 'આનાથી વેબ પેજ બંધ થાય છે, ઍપ નહીં.'],
  app_str_yes: ['हाँ', 'હા'],
  app_str_no: ['नहीं', 'ના'],
  app_str_page_wants: ['क्या यह पेज इसका उपयोग कर सकता है?', 'શું આ પેજ આનો ઉપયોગ કરી શકે?'],
  app_str_camera: ['कैमरा', 'કૅમેરા'],
  app_str_microphone: ['माइक्रोफ़ोन', 'માઇક્રોફોન'],

  app_str_about_us: ['हमारे बारे में', 'અમારા વિશે'],
  app_str_about_us_contant: [
    'हम अपने समाज के सदस्यों को जोड़ते हैं: पड़ोसी, परिवार और उनके व्यवसाय। दुकान खोजें, समूह से जुड़ें, मदद करें और जानें कि आपके आस-पास क्या हो रहा है।',
    'અમે આપણા સમાજના સભ્યોને જોડીએ છીએ: પડોશીઓ, પરિવારો અને તેમના વ્યવસાયો. દુકાન શોધો, ગ્રૂપમાં જોડાઓ, મદદ કરો અને તમારી આસપાસ શું ચાલે છે તે જાણો.',
    'We bring the members of our community together: neighbours, families and the businesses they run. Find a shop, join a group, lend a hand, and hear what is going on around you.',
  ],
  app_str_about_us_email: ['hello@example.com', 'hello@example.com', 'hello@example.com'],
  app_str_privacy_policy: ['गोपनीयता नीति', 'ગોપનીયતા નીતિ'],

  app_str_details: ['विवरण', 'વિગતો'],

  app_str_share_copied: ['कॉपी हो गया। जहाँ साझा करना हो, वहाँ पेस्ट करें।', 'કૉપિ થઈ ગયું. જ્યાં શેર કરવું હોય ત્યાં પેસ્ટ કરો.'],
  app_str_hi_check_out: ['नमस्ते, यह देखें: ', 'નમસ્તે, આ જુઓ: ', 'Hi, check out '],
  app_str_share_content: [
    'Varnaks Club से जुड़ें और अपने आस-पास के सदस्य और व्यवसाय खोजें: {address}',
    'Varnaks Club માં જોડાઓ અને તમારી આસપાસના સભ્યો અને વ્યવસાયો શોધો: {address}',
    'Join Varnaks Club and find members and businesses near you: {address}',
  ],

  app_str_from_camera: ['कैमरे से', 'કૅમેરાથી'],
  app_str_from_gallery: ['गैलरी से', 'ગૅલરીમાંથી'],
  app_str_crop: ['क्रॉप करें', 'ક્રૉપ કરો'],
  app_str_crop_original: ['मूल', 'મૂળ'],
  app_str_crop_square: ['वर्गाकार', 'ચોરસ'],
  app_str_crop_zoom: ['ज़ूम', 'ઝૂમ'],
  app_str_crop_done: ['हो गया', 'થઈ ગયું'],
  app_str_photo_not_opened: ['तस्वीर नहीं खुल सकी।', 'ફોટો ખૂલી શક્યો નહીં.'],
  app_str_shared_not_opened: ['साझा की गई एक फ़ाइल नहीं खुल सकी।', 'શેર કરેલી એક ફાઇલ ખૂલી શકી નહીં.'],
  app_str_camera_not_allowed: [
    'ऐप कैमरा इस्तेमाल नहीं कर सकता। अपने फ़ोन की सेटिंग में इसकी अनुमति दें।',
    'ઍપ કૅમેરાનો ઉપયોગ કરી શકતી નથી. તમારા ફોનના સેટિંગમાં તેની મંજૂરી આપો.',
  ],
  app_str_document_info_5pm: [
    'आप एक दस्तावेज़ चुन सकते हैं, ज़्यादा से ज़्यादा 5 MB।',
    'તમે એક દસ્તાવેજ પસંદ કરી શકો છો, વધુમાં વધુ 5 MB.',
    'You can select single document and maximum size is 5mb.',
  ],
  app_str_document_kind: ['इस प्रकार की फ़ाइल यहाँ नहीं चलती।', 'આ પ્રકારની ફાઇલ અહીં ચાલતી નથી.'],
};
