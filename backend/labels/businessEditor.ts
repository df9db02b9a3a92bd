import type { Labels } from '.';

export const labels: Labels = {
  app_str_unsaved_changes: [
    'Your changes aren’t saved yet. Leave without them?',
    'आपके बदलाव अभी सहेजे नहीं गए हैं। क्या उनके बिना बाहर जाना है?',
  ],
  app_str_leave: ['Leave', 'बाहर जाएँ'],
  app_str_not_saved_yet: ['Not saved yet', 'अभी सहेजा नहीं गया'],
  app_str_sections: ['Sections', 'भाग'],
  app_str_name_and_contact: ['Name and contact', 'नाम और संपर्क'],
  app_str_more_details: ['More details', 'और विवरण'],
  app_str_edit_category: ['Edit Category', 'श्रेणियाँ बदलें'],
  app_str_info_suggest_category: ['The category that you asked the club for', 'वह श्रेणी जो आपने क्लब से माँगी थी'],
  app_str_info_map_address: [
    'Search for your address: it also sets the position below.',
    'अपना पता खोजें: इससे नीचे की स्थिति भी तय होती है।',
  ],
  app_str_position_not_found: [
    'Your position could not be found. Please try again.',
    'आपकी स्थिति नहीं मिली। कृपया फिर कोशिश करें।',
  ],
  app_str_invalid_latitude: [
    'Please enter a number such as 23.0225, or leave this empty',
    'कृपया 23.0225 जैसी संख्या लिखें, या इसे ख़ाली छोड़ें',
  ],
  app_str_invalid_longitude: [
    'Please enter a number such as 72.5714, or leave this empty',
    'कृपया 72.5714 जैसी संख्या लिखें, या इसे ख़ाली छोड़ें',
  ],
  app_str_members_see_map_address: [
    'On the page of your business, members see “{field}”, not the lines below.',
    'आपके व्यवसाय के पेज पर सदस्यों को “{field}” दिखता है, नीचे की पंक्तियाँ नहीं।',
  ],
  app_str_timezone: ['Time zone', 'समय क्षेत्र'],
  app_str_opens: ['opens', 'खुलता है'],
  app_str_closes: ['closes', 'बंद होता है'],
  app_str_store_name: ['Store Name', 'स्टोर का नाम'],
  app_str_delete_store: [
    'Are you sure you want to delete this online store?',
    'क्या आप वाक़ई यह ऑनलाइन स्टोर हटाना चाहते हैं?',
  ],
  app_str_same_tag: ['Already added this tag to the list', 'यह टैग सूची में पहले से है'],
};
