/*
 * Hindi and Gujarati texts, in that order, for the list of chats, its search, writing a message
 * and the age of messages.
 */
import type { Labels } from '.';

/**
 * One year has a text of its own with a fixed 1, while several years use the placeholder: 3 gives
 * "3 वर्ष पहले". The text for an unsent message says only that it may not have arrived, and that
 * it is back in the input of its own chat.
 */
export const labels: Labels = {
  app_str_messages: ['संदेश', 'સંદેશા'],
  app_str_search_chat: ['चैट खोजें', 'ચૅટ શોધો'],
  app_str_no_messages_found: ['कोई संदेश नहीं मिला', 'કોઈ સંદેશ મળ્યો નથી'],
  app_str_messages_hint: ['विज्ञापनों और व्यवसायों से जुड़ी बातचीत यहाँ दिखेगी', 'જાહેરાતો અને વ્યવસાયો સાથેની વાતચીત અહીં દેખાશે'],
  app_str_search_chat_hint: ['नाम, शीर्षक या आख़िरी संदेश का कोई शब्द लिखें', 'નામ, શીર્ષક અથવા છેલ્લા સંદેશનો કોઈ શબ્દ લખો'],
  app_str_unread_messages: ['नए संदेश', 'નવા સંદેશા'],
  app_str_you: ['आप', 'તમે'],
  app_str_enter_message: ['संदेश लिखें', 'સંદેશ લખો'],
  app_str_send: ['भेजें', 'મોકલો'],
  app_str_message_unsent: [
    'कनेक्शन नहीं है। आपका संदेश शायद नहीं पहुँचा: वह अपनी चैट में लिखने की जगह पर वापस है।',
    'કનેક્શન નથી. તમારો સંદેશ કદાચ પહોંચ્યો નથી: તે પોતાની ચૅટમાં લખવાની જગ્યાએ પાછો આવી ગયો છે.',
  ],

  // How long ago: "{n}" is the number.
  app_str_seconds_ago: ['{n} से. पहले', '{n} સે. પહેલાં'],
  app_str_minutes_ago: ['{n} मि. पहले', '{n} મિ. પહેલાં'],
  app_str_hours_ago: ['{n} घं. पहले', '{n} ક. પહેલાં'],
  app_str_days_ago: ['{n} दिन पहले', '{n} દિવસ પહેલાં'],
  app_str_year_ago: ['1 वर्ष पहले', '1 વર્ષ પહેલાં'],
  app_str_years_ago: ['{n} वर्ष पहले', '{n} વર્ષ પહેલાં'],
};
