import type { Labels } from '.';

export const labels: Labels = {
  app_str_choose_language: 'अपनी भाषा चुनें',
  app_str_select_language: 'भाषा चुनें',
  app_str_english: 'English',
  app_str_hindi: 'हिन्दी',
  app_str_gujarati: 'ગુજરાતી',
  app_str_merulandi: 'मेरुलंडी',
  app_str_check_internet: 'अपना इंटरनेट कनेक्शन जाँचें',
  app_str_dialog_no_internet_message: 'इंटरनेट कनेक्शन उपलब्ध नहीं है',
  app_str_dialog_no_internet_positive_button_label: 'फिर कोशिश करें',
  app_str_dialog_no_internet_negative_button_label: 'बाहर निकलें',
  app_str_dialog_update_available_title: 'नया संस्करण उपलब्ध है',
  app_str_dialog_update_available_message: [
    'This version is no longer supported. Please update to go on.',
    'यह संस्करण अब काम नहीं करता। आगे बढ़ने के लिए अपडेट करें।',
  ],
  app_str_dialog_update_message: [
    'A new version is ready for you. Would you like to update now?',
    'आपके लिए नया संस्करण तैयार है। क्या अभी अपडेट करें?',
  ],
  app_str_dialog_update_available_positive_button_label: 'अपडेट करें',
  app_str_dialog_update_available_negative_button_label: 'बाद में',
  app_str_store_not_opened: 'ऐप स्टोर नहीं खुल सका।',
  app_str_dialog_logout_negative_button_label: 'रद्द करें',
  app_str_no_connection: 'कनेक्शन नहीं है। इंटरनेट जाँचकर फिर कोशिश करें।',
  app_str_may_have_arrived: [
    'This may have arrived all the same. Sending it again may send it twice.',
    'यह फिर भी पहुँच चुका हो सकता है। दोबारा भेजने पर यह दो बार पहुँच सकता है।',
  ],
  app_str_arrived_after_all: [
    'What you sent before has arrived after all. If you mean this as well, send it again.',
    'जो आपने पहले भेजा था, वह पहुँच गया है। इसे भी भेजना चाहते हैं, तो फिर से भेजें।',
  ],
  app_str_something_went_wrong: 'कुछ गड़बड़ हुई। फिर कोशिश करें।',
  app_str_retry: 'फिर कोशिश करें',
  app_str_back: 'वापस',
  app_str_close: 'बंद करें',
  app_str_file_unreadable: 'यह फ़ाइल पढ़ी नहीं जा सकी। कृपया इसे फिर से चुनें।',
};
