import type { Labels } from '.';

export const labels: Labels = {
  app_str_recent: ['Recent', 'हाल की खोजें'],
  app_str_view_all: ['View all', 'सभी देखें'],
  app_str_no_result_found_msg: ['Sorry, no results found for your search term!', 'क्षमा करें, आपकी खोज से कुछ नहीं मिला!'],
  app_str_recently_visited: ['Recently Visited', 'हाल ही में देखे गए'],
  app_str_discover: ['Discover', 'खोजें और जानें'],
  app_str_qr_code: ['QR code', 'QR कोड'],

  app_str_search_results: ['Results', 'परिणाम'],
  app_str_search_business: ['Business', 'व्यवसाय'],
  app_str_search_place: ['Place', 'स्थान'],
  app_str_search_category: ['Category', 'श्रेणी'],
  app_str_search_person: ['Person', 'व्यक्ति'],
  app_str_search_post: ['Post', 'पोस्ट'],

  app_str_search_in_business: ['in business', 'व्यवसाय में'],
  app_str_search_in_place: ['in place', 'स्थान में'],
  app_str_search_in_category: ['in category', 'श्रेणी में'],
  app_str_search_in_person: ['in person', 'व्यक्ति में'],
  app_str_search_in_businesses: ['in businesses', 'व्यवसायों में'],
  app_str_search_in_places: ['in places', 'स्थानों में'],
  app_str_search_in_categories: ['in categories', 'श्रेणियों में'],
  app_str_search_in_persons: ['in persons', 'व्यक्तियों में'],
  app_str_search_hint: ['Find businesses, places, people and categories', 'व्यवसाय, स्थान, लोग और श्रेणियाँ खोजें'],
  app_str_try_other_word: ['Try another word, or only a part of it', 'कोई दूसरा शब्द या उसका एक हिस्सा आज़माएँ'],
};
