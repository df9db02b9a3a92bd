/*
 * Collects texts that belong to no single page: expanding long texts, copying, picking pictures,
 * adding education and skills, and reporting something. A change here can therefore show in
 * several places. Four entries have an English text as well, and labelsIn('en') returns just
 * those.
 */
import type { Labels } from '.';

/**
 * The 3 in app_str_maximum_reason is wording in both languages and has to agree with the number of
 * reasons that the app accepts. app_str_no_report_reasons is for the case where there is no reason
 * to choose from, so that no report can be made. app_str_already_added_education and
 * app_str_already_selected_slill answer a duplicate choice.
 */
export const labels: Labels = {
  app_str_read_more: ['और पढ़ें', 'વધુ વાંચો'],
  app_str_collapse: ['कम दिखाएँ', 'ઓછું બતાવો', 'Show less'],
  app_str_former_member: ['पूर्व सदस्य', 'ભૂતપૂર્વ સભ્ય'],
  app_str_refresh: ['ताज़ा करें', 'તાજું કરો'],
  app_str_session_ended: [
    'आपका सत्र समाप्त हो गया है। कृपया फिर से साइन इन करें।',
    'તમારું સત્ર પૂરું થયું છે. કૃપા કરીને ફરી સાઇન ઇન કરો.',
  ],

  app_str_copy: ['कॉपी करें', 'કૉપિ કરો'],
  app_str_copy_to_share: [
    'यह टेक्स्ट कॉपी करें, और जहाँ साझा करना हो, वहाँ पेस्ट करें।',
    'આ લખાણ કૉપિ કરો અને જ્યાં શેર કરવું હોય ત્યાં પેસ્ટ કરો.',
  ],

  app_str_options: ['विकल्प', 'વિકલ્પો'],
  app_str_capture_from_camera: ['कैमरे से तस्वीर लें', 'કૅમેરાથી ફોટો લો'],
  app_str_take_from_gallery: ['गैलरी से तस्वीर लें', 'ગૅલરીમાંથી ફોટો લો'],
  app_str_enter_pincode_here: ['यहाँ पिनकोड लिखें', 'અહીં પિનકોડ લખો', 'Enter pincode here'],

  app_str_already_added_education: ['यह शिक्षा पहले से जोड़ी गई है', 'આ શિક્ષણ પહેલેથી ઉમેરેલું છે'],
  app_str_already_selected_slill: ['यह कौशल आप पहले ही चुन चुके हैं', 'આ કૌશલ્ય તમે પહેલેથી પસંદ કર્યું છે'],
  app_str_select_skills: ['अपने कौशल चुनें', 'તમારાં કૌશલ્યો પસંદ કરો'],
  app_str_add_skills: ['कौशल जोड़ें', 'કૌશલ્ય ઉમેરો'],

  app_str_report: ['शिकायत करें', 'ફરિયાદ કરો'],
  app_str_select_reason: ['कारण चुनें', 'કારણ પસંદ કરો'],
  app_str_maximum_reason: ['आप अधिकतम 3 कारण चुन सकते हैं', 'તમે વધુમાં વધુ 3 કારણ પસંદ કરી શકો છો'],
  app_str_comment: ['टिप्पणी', 'ટિપ્પણી', 'Comment'],
  app_str_leave_comment: ['टिप्पणी लिखें', 'ટિપ્પણી લખો'],
  app_str_no_report_reasons: ['अभी इसकी शिकायत नहीं की जा सकती।', 'હમણાં આની ફરિયાદ કરી શકાતી નથી.'],
  app_str_report_thanks: [
    'बताने के लिए धन्यवाद। हम इस जानकारी से अपनी प्रक्रियाएँ बेहतर बनाएँगे। स्वतंत्र तथ्य-जाँचकर्ता इस सामग्री की समीक्षा कर सकते हैं।',
    'જણાવવા બદલ આભાર. આ માહિતીથી અમે અમારી કામગીરી સુધારીશું. સ્વતંત્ર તથ્ય-ચકાસણી કરનારા આ સામગ્રી તપાસી શકે છે.',
    "Thanks for letting us know. We'll use this information to improve our processes. Independent fact-checkers may review the content.",
  ],
};
