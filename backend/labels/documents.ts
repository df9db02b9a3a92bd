/*
 * Hindi and Gujarati texts, in that order, for a group's documents: listing them, adding one with
 * a cover and a file, choosing who sees it, and viewing it. Visibility has separate texts for the
 * two actions, for the question while adding a document, and for the notice that only members may
 * look. A file that can't be displayed has its own notice, and another text offers to open it in a
 * different app.
 */
import type { Labels } from '.';

/**
 * In the page text the count comes before the page in both languages, so page 3 of 10 gives "10
 * में से पन्ना 3". Two keys, for the missing file and the expiry date, start with app_ without
 * str; lookups need them spelled that way. The key on the back image holds the word for a file, so
 * go by the text when reusing it.
 */
export const labels: Labels = {
  app_str_document: ['दस्तावेज़', 'દસ્તાવેજ'],
  app_str_documents_hint: ['पढ़ने और रखने की फ़ाइलें यहाँ दिखेंगी', 'વાંચવા અને રાખવાની ફાઇલો અહીં દેખાશે'],
  app_str_joining_template_hint: ['नए सदस्यों के कार्ड की तस्वीर यहाँ दिखेगी', 'નવા સભ્યોના કાર્ડ માટેનો ફોટો અહીં દેખાશે'],
  app_str_upload_document_hint: ['आपके जोड़े हुए दस्तावेज़ यहाँ दिखेंगे', 'તમે ઉમેરેલા દસ્તાવેજો અહીં દેખાશે'],
  app_str_document_members_only: ['यह दस्तावेज़ केवल समूह के सदस्य देख सकते हैं।', 'આ દસ્તાવેજ ફક્ત ગ્રૂપના સભ્યો જોઈ શકે છે.'],
  app_str_show_to_public: ['सबको दिखाएँ', 'બધાને બતાવો'],
  app_str_hide_to_others: ['दूसरों से छिपाएँ', 'બીજાથી છુપાવો'],
  app_str_view_image: ['तस्वीर देखें', 'ફોટો જુઓ'],
  app_str_view_pdf: ['PDF देखें', 'PDF જુઓ'],

  // Adding documents
  app_str_new_doc: ['नया दस्तावेज़', 'નવો દસ્તાવેજ'],
  app_str_doc: ['दस्ता.', 'દસ્તા.'],
  app_str_doc_front_image: ['कवर तस्वीर', 'કવર ફોટો'],
  app_str_doc_back_image: ['फ़ाइल', 'ફાઇલ'],
  app_str_document_name: ['दस्तावेज़ का नाम', 'દસ્તાવેજનું નામ'],
  app_str_type_here_document_name: ['दस्तावेज़ का नाम यहाँ लिखें', 'દસ્તાવેજનું નામ અહીં લખો'],
  app_str_cover_photo: ['कवर तस्वीर', 'કવર ફોટો'],
  app_str_choose_cover: ['तस्वीर चुनें', 'ફોટો પસંદ કરો'],
  app_str_please_upload_cover_photo: ['कृपया कवर तस्वीर जोड़ें।', 'કૃપા કરીને કવર ફોટો ઉમેરો.'],
  app_str_upload_file: ['फ़ाइल अपलोड करें', 'ફાઇલ અપલોડ કરો'],
  app_please_upload_file: ['कृपया फ़ाइल जोड़ें।', 'કૃપા કરીને ફાઇલ ઉમેરો.'],
  app_str_file_not_selected: ['कोई फ़ाइल नहीं चुनी गई', 'કોઈ ફાઇલ પસંદ કરી નથી'],
  app_str_remove_file: ['फ़ाइल हटाएँ', 'ફાઇલ દૂર કરો'],
  app_select_expiry_date: ['समाप्ति की तारीख़ चुनें', 'સમાપ્તિની તારીખ પસંદ કરો'],
  app_str_show_to_others: ['दूसरों को दिखाएँ?', 'બીજાને બતાવવો છે?'],
  app_str_submit_document: ['दस्तावेज़ जोड़ें', 'દસ્તાવેજ ઉમેરો'],
  app_str_document_exit: [
    'आपने यह दस्तावेज़ अभी अपलोड नहीं किया है। क्या आप वाक़ई बाहर जाना चाहते हैं?',
    'તમે આ દસ્તાવેજ હજી અપલોડ કર્યો નથી. શું તમે ખરેખર બહાર જવા માંગો છો?',
  ],

  // Looking at files
  app_str_loading_pdf: ['PDF लोड हो रही है...', 'PDF લોડ થઈ રહી છે...'],
  app_str_loading_image: ['तस्वीर लोड हो रही है...', 'ફોટો લોડ થઈ રહ્યો છે...'],
  app_str_file_not_shown_here: ['यह फ़ाइल यहाँ नहीं दिखाई जा सकती।', 'આ ફાઇલ અહીં બતાવી શકાતી નથી.'],
  app_str_open_elsewhere: ['किसी दूसरे ऐप से खोलें', 'બીજી ઍપમાં ખોલો'],
  app_str_pdf_page: ['{count} में से पन्ना {page}', '{count}માંથી પાનું {page}'],
};
