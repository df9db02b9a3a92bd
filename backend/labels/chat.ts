import type { Labels } from '.';

export const labels: Labels = {
  app_str_messages: ['संदेश', ''],
  app_str_search_chat: ['चैट खोजें', ''],
  app_str_no_messages_found: ['कोई संदेश नहीं मिला', ''],
  app_str_messages_hint: ['विज्ञापनों और व्यवसायों से जुड़ी बातचीत यहाँ दिखेगी', ''],
  app_str_search_chat_hint: ['नाम, शीर्षक या आख़िरी संदेश का कोई शब्द लिखें', ''],
  app_str_unread_messages: ['अपठित संदेश', ''],
  app_str_enter_message: ['संदेश लिखें', ''],
  app_str_send: ['भेजें', ''],
  app_str_message_unsent: ['कनेक्शन नहीं है। आपका संदेश शायद नहीं पहुँचा: वह अपनी चैट में लिखने की जगह पर वापस है।', ''],

  // How long ago: "{n}" is the number.
  app_str_seconds_ago: ['{n} से. पहले', ''],
  app_str_minutes_ago: ['{n} मि. पहले', ''],
  app_str_hours_ago: ['{n} घं. पहले', ''],
  app_str_days_ago: ['{n} दिन पहले', ''],
  app_str_year_ago: ['1 वर्ष पहले', ''],
  app_str_years_ago: ['{n} वर्ष पहले', ''],
};
