/*
 * Words for writing a letter to group members: choosing its type, starting from a saved one,
 * editing, previewing and sending it.
 */
import type { Labels } from '.';

/**
 * Keys are passed on as they are and no code in index.ts looks at their prefix, so
 * app_sent_letter_to works like the rest. Its text and that of app_str_group_sent_you end in a
 * colon because something is to follow them.
 */
export const labels: Labels = {
  app_str_select_letter: ['पत्र का प्रकार चुनें', 'પત્રનો પ્રકાર પસંદ કરો'],
  app_str_saved_template: ['सहेजे गए पत्र', 'સાચવેલા પત્રો'],
  app_str_no_saved_templated_found: ['कोई सहेजा हुआ पत्र नहीं मिला', 'કોઈ સાચવેલો પત્ર મળ્યો નથી'],
  app_str_saved_template_hint: ['क्लब ने इस समूह के लिए जो नमूने बनाए हैं, वे यहाँ दिखेंगे', 'ક્લબે આ ગ્રૂપ માટે બનાવેલા નમૂના અહીં દેખાશે'],
  app_str_preview: ['पूर्वावलोकन', 'પૂર્વદર્શન'],
  app_str_undo: ['वापस लें', 'પાછું લો'],
  app_str_redo: ['फिर से करें', 'ફરી કરો'],
  app_str_reset: ['रीसेट करें', 'રીસેટ કરો'],
  app_sent_letter_to: ['पत्र भेजें:', 'પત્ર મોકલો:'],
  app_str_group_sent_you: ['समूह ने आपको भेजा है:', 'ગ્રૂપે તમને મોકલ્યું છે:'],
  app_str_letter_empty: ['कृपया पहले अपना पत्र लिखें।', 'કૃપા કરીને પહેલાં તમારો પત્ર લખો.'],
};
