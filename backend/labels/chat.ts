import type { Labels } from '.';

export const labels: Labels = {
  app_str_messages: ['Messages', 'संदेश'],
  app_str_search_chat: ['Search Chat', 'चैट खोजें'],
  app_str_no_messages_found: ['No Messages Found', 'कोई संदेश नहीं मिला'],
  app_str_messages_hint: [
    'Talks about ads and with businesses appear here',
    'विज्ञापनों और व्यवसायों से जुड़ी बातचीत यहाँ दिखेगी',
  ],
  app_str_search_chat_hint: [
    'Try a name, a title or a word of the last message',
    'नाम, शीर्षक या आख़िरी संदेश का कोई शब्द लिखें',
  ],
  app_str_unread_messages: ['unread messages', 'अपठित संदेश'],
  app_str_enter_message: ['Enter Message', 'संदेश लिखें'],
  app_str_send: ['Send', 'भेजें'],

  // How long ago: "{n}" is the number.
  app_str_seconds_ago: ['{n}s ago', '{n} से. पहले'],
  app_str_minutes_ago: ['{n}m ago', '{n} मि. पहले'],
  app_str_hours_ago: ['{n}h ago', '{n} घं. पहले'],
  app_str_days_ago: ['{n}d ago', '{n} दिन पहले'],
  app_str_year_ago: ['1 year ago', '1 वर्ष पहले'],
  app_str_years_ago: ['{n} years ago', '{n} वर्ष पहले'],
};
