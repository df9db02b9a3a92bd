/*
 * Holds the wording around a search as pairs of Hindi, then Gujarati: headings for the kinds of
 * results, phrases for searching within one kind, and messages about how much was found.
 */
import type { Labels } from '.';

/**
 * The "in" phrases are stored whole, in singular and plural, since the noun itself changes:
 * व्यवसाय में becomes व्यवसायों में, and Gujarati joins the ending to the word. For a count of 50,
 * `app_str_found` states 50 results, while `app_str_found_at_least` gives 50 as a lower bound. The
 * minimum of three letters is spelled out in both languages.
 */
export const labels: Labels = {
  app_str_recent: ['हाल की खोजें', 'તાજેતરની શોધ'],
  app_str_view_all: ['सभी देखें', 'બધું જુઓ'],
  app_str_no_result_found_msg: ['माफ़ करें, आपकी खोज से कुछ नहीं मिला!', 'માફ કરશો, તમારી શોધમાં કંઈ મળ્યું નહીં!'],
  app_str_recently_visited: ['हाल ही में देखे गए', 'તાજેતરમાં જોયેલા'],
  app_str_discover: ['खोजें और जानें', 'શોધો અને જાણો'],
  app_str_qr_code: ['QR कोड', 'QR કોડ'],

  app_str_search_results: ['परिणाम', 'પરિણામો'],
  app_str_search_business: ['व्यवसाय', 'વ્યવસાય'],
  app_str_search_place: ['स्थान', 'સ્થળ'],
  app_str_search_category: ['श्रेणी', 'શ્રેણી'],
  app_str_search_person: ['व्यक्ति', 'વ્યક્તિ'],
  app_str_search_post: ['पोस्ट', 'પોસ્ટ'],

  app_str_search_in_business: ['व्यवसाय में', 'વ્યવસાયમાં'],
  app_str_search_in_place: ['स्थान में', 'સ્થળમાં'],
  app_str_search_in_category: ['श्रेणी में', 'શ્રેણીમાં'],
  app_str_search_in_person: ['व्यक्ति में', 'વ્યક્તિમાં'],
  app_str_search_in_businesses: ['व्यवसायों में', 'વ્યવસાયોમાં'],
  app_str_search_in_places: ['स्थानों में', 'સ્થળોમાં'],
  app_str_search_in_categories: ['श्रेणियों में', 'શ્રેણીઓમાં'],
  app_str_search_in_persons: ['व्यक्तियों में', 'વ્યક્તિઓમાં'],
  app_str_search_hint: ['व्यवसाय, स्थान, लोग और श्रेणियाँ खोजें', 'વ્યવસાય, સ્થળ, લોકો અને શ્રેણીઓ શોધો'],
  app_str_search_shortest: ['कम से कम तीन अक्षर लिखें', 'ઓછામાં ઓછા ત્રણ અક્ષર લખો'],
  app_str_found: ['{n} परिणाम', '{n} પરિણામ'],
  app_str_found_at_least: ['कम से कम {n} परिणाम', 'ઓછામાં ઓછા {n} પરિણામ'],
  app_str_try_other_word: ['कोई दूसरा शब्द या उसका एक हिस्सा आज़माएँ', 'બીજો શબ્દ અથવા તેનો એક ભાગ લખી જુઓ'],
};
