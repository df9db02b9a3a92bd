import type { Labels } from '.';

export const labels: Labels = {
  app_str_recent: ['हाल की खोजें', ''],
  app_str_view_all: ['सभी देखें', ''],
  app_str_no_result_found_msg: ['क्षमा करें, आपकी खोज से कुछ नहीं मिला!', ''],
  app_str_recently_visited: ['हाल ही में देखे गए', ''],
  app_str_discover: ['खोजें और जानें', ''],
  app_str_qr_code: ['QR कोड', ''],

  app_str_search_results: ['परिणाम', ''],
  app_str_search_business: ['व्यवसाय', ''],
  app_str_search_place: ['स्थान', ''],
  app_str_search_category: ['श्रेणी', ''],
  app_str_search_person: ['व्यक्ति', ''],
  app_str_search_post: ['पोस्ट', ''],

  app_str_search_in_business: ['व्यवसाय में', ''],
  app_str_search_in_place: ['स्थान में', ''],
  app_str_search_in_category: ['श्रेणी में', ''],
  app_str_search_in_person: ['व्यक्ति में', ''],
  app_str_search_in_businesses: ['व्यवसायों में', ''],
  app_str_search_in_places: ['स्थानों में', ''],
  app_str_search_in_categories: ['श्रेणियों में', ''],
  app_str_search_in_persons: ['व्यक्तियों में', ''],
  app_str_search_hint: ['व्यवसाय, स्थान, लोग और श्रेणियाँ खोजें', ''],
  app_str_search_shortest: ['कम से कम तीन अक्षर लिखें', ''],
  app_str_try_other_word: ['कोई दूसरा शब्द या उसका एक हिस्सा आज़माएँ', ''],
};
