import type { Labels } from '.';

export const labels: Labels = {
  app_str_member_id_card: ['सदस्य पहचान पत्र', ''],
  app_str_card_id: ['आईडी', ''],
  app_str_card_blood_group: ['रक्त समूह', ''],
  app_str_card_code: ['इस कार्ड का कोड', ''],
  app_str_role_name: ['भूमिका', ''],
  app_str_joined_group_tag_line: [
    'वर्णक समाज का दुनिया का सबसे बड़ा ऐप वर्णक्स क्लब आ गया है। मेरी तरह आप भी जुड़ें और वर्णक समाज के सबसे बड़े ऑनलाइन मंच पर सदस्यता कार्ड बनाएँ',
    '',
    "The world's largest app for Varnak Community has arrived as Varnaks Club, like me you too join and create membership cards on the most prominent online platform of Varnak",
  ],
  app_str_upload: ['टेम्पलेट अपलोड करें', ''],
  app_str_upload_short: ['अपलोड करें', ''],
};
