/*
 * Provides the texts a user can meet around the start of the app: choosing a language, update and
 * connection dialogs, and general failure messages. Entries list Hindi, then Gujarati, and some
 * add English as a third text. The order must hold, because nothing else in an entry names its
 * language.
 */
import type { Labels } from '.';

/**
 * Names of languages read the same in both positions, so that people recognise their own whatever
 * language is showing. The two update messages aren't interchangeable:
 * `app_str_dialog_update_available_message` says the old version has stopped working, while
 * `app_str_dialog_update_message` only offers a new one. The failure texts differ too.
 * `app_str_something_went_wrong` invites another try, but `app_str_may_have_arrived` warns that a
 * second try may deliver the same thing twice, so it fits failures whose outcome is unknown.
 */
export const labels: Labels = {
  app_str_choose_language: ['अपनी भाषा चुनें', 'તમારી ભાષા પસંદ કરો'],
  app_str_select_language: ['भाषा चुनें', 'ભાષા પસંદ કરો'],
  app_str_english: ['English', 'English'],
  app_str_hindi: ['हिन्दी', 'हिन्दी'],
  app_str_gujarati: ['ગુજરાતી', 'ગુજરાતી'],
  app_str_merulandi: ['मेरुलंडी', 'मेरुलंडी'],
  app_str_check_internet: ['अपना इंटरनेट कनेक्शन जाँचें', 'તમારું ઇન્ટરનેટ કનેક્શન તપાસો'],
  app_str_dialog_no_internet_message: ['इंटरनेट कनेक्शन उपलब्ध नहीं है', 'ઇન્ટરનેટ કનેક્શન ઉપલબ્ધ નથી'],
  app_str_dialog_no_internet_positive_button_label: ['फिर कोशिश करें', 'ફરી પ્રયાસ કરો'],
  app_str_dialog_no_internet_negative_button_label: ['बाहर निकलें', 'બહાર નીકળો'],
  app_str_dialog_update_available_title: ['नया वर्ज़न उपलब्ध है', 'નવું વર્ઝન ઉપલબ્ધ છે'],
  app_str_dialog_update_available_message: [
    'यह वर्ज़न अब काम नहीं करता। आगे बढ़ने के लिए अपडेट करें।',
    'આ વર્ઝન હવે કામ કરતું નથી. આગળ વધવા માટે અપડેટ કરો.',
    'This version is no longer supported. Please update to go on.',
  ],
  app_str_dialog_update_message: [
    'आपके लिए नया वर्ज़न तैयार है। क्या अभी अपडेट करें?',
    'તમારા માટે નવું વર્ઝન તૈયાર છે. શું હમણાં અપડેટ કરવું છે?',
    'A new version is ready for you. Would you like to update now?',
  ],
  app_str_dialog_update_available_positive_button_label: ['अपडेट करें', 'અપડેટ કરો'],
  app_str_dialog_update_available_negative_button_label: ['बाद में', 'પછી'],
  app_str_store_not_opened: ['ऐप स्टोर नहीं खुल सका।', 'ઍપ સ્ટોર ખૂલી શક્યું નહીં.'],
  app_str_dialog_logout_negative_button_label: ['रद्द करें', 'રદ કરો'],
  app_str_no_connection: ['कनेक्शन नहीं है। इंटरनेट जाँचकर फिर कोशिश करें।', 'કનેક્શન નથી. ઇન્ટરનેટ તપાસીને ફરી પ્રયાસ કરો.'],
  app_str_may_have_arrived: [
    'कुछ गड़बड़ हुई, पर हो सकता है, यह पहुँच गया हो। दोबारा भेजने पर यह दो बार पहुँच सकता है।',
    'કંઈક ગરબડ થઈ, પણ કદાચ આ પહોંચી ગયું હશે. ફરી મોકલવાથી તે બે વાર પહોંચી શકે છે.',
    'Something went wrong, but this may have arrived. Sending it again may send it twice.',
  ],
  app_str_arrived_after_all: [
    'जो आपने पहले भेजा था, वह पहुँच गया है। इसे भी भेजना चाहते हैं, तो फिर से भेजें।',
    'તમે પહેલાં જે મોકલ્યું હતું તે પહોંચી ગયું છે. આ પણ મોકલવું હોય, તો ફરી મોકલો.',
    'What you sent before has arrived after all. If you mean this as well, send it again.',
  ],
  app_str_something_went_wrong: ['कुछ गड़बड़ हुई। फिर कोशिश करें।', 'કંઈક ગરબડ થઈ. ફરી પ્રયાસ કરો.'],
  app_str_retry: ['फिर कोशिश करें', 'ફરી પ્રયાસ કરો'],
  app_str_back: ['वापस', 'પાછા'],
  app_str_close: ['बंद करें', 'બંધ કરો'],
  app_str_file_unreadable: [
    'यह फ़ाइल पढ़ी नहीं जा सकी। कृपया इसे फिर से चुनें।',
    'આ ફાઇલ વાંચી શકાઈ નહીં. કૃપા કરીને તેને ફરી પસંદ કરો.',
  ],
};
