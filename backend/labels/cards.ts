/*
 * Hindi and Gujarati texts, in that order, for membership cards, the invitation to create one, and
 * the upload of a group's card template.
 */
import type { Labels } from '.';

/**
 * Only the invitation has a third text, in English. The question before a template's upload states
 * a rule: the picture appears behind the cards of all members of the group, and can be replaced
 * later but not removed. Its wording has to change if that rule does.
 */
export const labels: Labels = {
  app_str_member_id_card: ['सदस्य पहचान-पत्र', 'સભ્ય ઓળખપત્ર'],
  app_str_card_id: ['ID', 'ID'],
  app_str_card_blood_group: ['रक्त समूह', 'બ્લડ ગ્રૂપ'],
  app_str_card_code: ['इस कार्ड का कोड', 'આ કાર્ડનો કોડ'],
  app_str_role_name: ['भूमिका', 'ભૂમિકા'],
  app_str_joined_group_tag_line: [
    'दुनिया में वर्णक समाज का सबसे बड़ा ऐप Varnaks Club आ गया है। मेरी तरह आप भी जुड़ें और वर्णक समाज के सबसे बड़े ऑनलाइन मंच पर सदस्यता कार्ड बनाएँ',
    'દુનિયામાં વર્ણક સમાજની સૌથી મોટી ઍપ Varnaks Club આવી ગઈ છે. મારી જેમ તમે પણ જોડાઓ અને વર્ણક સમાજના સૌથી મોટા ઑનલાઇન મંચ પર સભ્યપદ કાર્ડ બનાવો',
    "The world's largest app for Varnak Community has arrived as Varnaks Club, like me you too join and create membership cards on the most prominent online platform of Varnak",
  ],
  app_str_upload: ['टेम्पलेट अपलोड करें', 'ટેમ્પ્લેટ અપલોડ કરો'],
  app_str_ask_card_template: [
    'आपकी तस्वीर इस समूह के सभी सदस्यों के पहचान-पत्रों के पीछे दिखेगी। बाद में आप उसे बदल सकते हैं, हटा नहीं सकते।',
    'તમારો ફોટો આ ગ્રૂપના બધા સભ્યોનાં ઓળખપત્રો પાછળ દેખાશે. પછીથી તમે તેને બદલી શકશો, કાઢી નહીં શકો.',
  ],
  app_str_upload_short: ['अपलोड करें', 'અપલોડ કરો'],
};
