/*
 * Hindi texts for editing a business: its contact details, categories, map position, opening
 * hours, online stores and tags, and the warning before unsaved changes are lost.
 */
import type { Labels } from '.';

/**
 * The entries are single strings instead of lists of languages. {field} stands for the label of
 * another field, so the sentence can quote it. The messages on latitude and longitude show a
 * decimal number as an example and say that the field may stay empty.
 */
export const labels: Labels = {
  app_str_unsaved_changes: 'आपके बदलाव अभी सहेजे नहीं गए हैं। क्या उनके बिना बाहर जाना है?',
  app_str_leave: 'बाहर जाएँ',
  app_str_not_saved_yet: 'अभी सहेजा नहीं गया',
  app_str_sections: 'भाग',
  app_str_name_and_contact: 'नाम और संपर्क',
  app_str_more_details: 'और विवरण',
  app_str_edit_category: 'श्रेणियाँ बदलें',
  app_str_info_suggest_category: 'वह श्रेणी जो आपने क्लब से माँगी थी',
  app_str_info_map_address: 'अपना पता खोजें: इससे नीचे की स्थिति भी तय होती है।',
  app_str_position_not_found: 'आपकी स्थिति नहीं मिली। कृपया फिर कोशिश करें।',
  app_str_invalid_latitude: 'कृपया 23.0225 जैसी संख्या लिखें, या इसे ख़ाली छोड़ें',
  app_str_invalid_longitude: 'कृपया 72.5714 जैसी संख्या लिखें, या इसे ख़ाली छोड़ें',
  app_str_members_see_map_address: 'आपके व्यवसाय के पेज पर सदस्यों को “{field}” दिखता है, नीचे की पंक्तियाँ नहीं।',
  app_str_timezone: 'समय क्षेत्र',
  app_str_opens: 'खुलता है',
  app_str_closes: 'बंद होता है',
  app_str_store_name: 'स्टोर का नाम',
  app_str_delete_store: 'क्या आप वाक़ई यह ऑनलाइन स्टोर हटाना चाहते हैं?',
  app_str_same_tag: 'यह टैग सूची में पहले से है',
};
