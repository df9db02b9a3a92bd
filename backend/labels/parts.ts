import type { Labels } from '.';

export const labels: Labels = {
  app_str_read_more: ['और पढ़ें', ''],
  app_str_collapse: ['कम दिखाएँ', '', 'Show less'],
  app_str_former_member: ['पूर्व सदस्य', ''],
  app_str_refresh: ['ताज़ा करें', ''],
  app_str_session_ended: ['आपका सत्र समाप्त हो गया है। कृपया फिर से साइन इन करें।', ''],

  app_str_copy: ['कॉपी करें', ''],
  app_str_copy_to_share: ['यह टेक्स्ट कॉपी करें, और जहाँ साझा करना हो, वहाँ पेस्ट करें।', ''],

  app_str_options: ['विकल्प', ''],
  app_str_capture_from_camera: ['कैमरे से तस्वीर लें', ''],
  app_str_take_from_gallery: ['गैलरी से तस्वीर लें', ''],
  app_str_enter_pincode_here: ['यहाँ पिनकोड लिखें', '', 'Enter pincode here'],

  app_str_already_added_education: ['यह शिक्षा पहले से जोड़ी गई है', ''],
  app_str_already_selected_slill: ['यह कौशल आप पहले ही चुन चुके हैं', ''],
  app_str_select_skills: ['अपने कौशल चुनें', ''],
  app_str_add_skills: ['कौशल जोड़ें', ''],

  app_str_report: ['शिकायत करें', ''],
  app_str_select_reason: ['कारण चुनें', ''],
  app_str_maximum_reason: ['आप अधिकतम 3 कारण चुन सकते हैं', ''],
  app_str_comment: ['टिप्पणी', '', 'Comment'],
  app_str_leave_comment: ['टिप्पणी लिखें', ''],
  app_str_no_report_reasons: ['अभी इसकी शिकायत नहीं की जा सकती।', ''],
  app_str_report_thanks: [
    'बताने के लिए धन्यवाद। हम इस जानकारी से अपनी प्रक्रियाएँ बेहतर बनाएँगे। स्वतंत्र तथ्य-जाँचकर्ता इस सामग्री की समीक्षा कर सकते हैं।',
    '',
    "Thanks for letting us know. We'll use this information to improve our processes. Independent fact-checkers may review the content.",
  ],
};
