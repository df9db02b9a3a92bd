import type { Labels } from '.';

export const labels: Labels = {
  app_str_document: ['दस्तावेज़', ''],
  app_str_documents_hint: ['पढ़ने और रखने की फ़ाइलें यहाँ दिखेंगी', ''],
  app_str_joining_template_hint: ['नए सदस्यों के कार्ड के पीछे का चित्र यहाँ दिखेगा', ''],
  app_str_upload_document_hint: ['आपके जोड़े हुए दस्तावेज़ यहाँ दिखेंगे', ''],
  app_str_document_members_only: ['यह दस्तावेज़ केवल समूह के सदस्य देख सकते हैं।', ''],
  app_str_show_to_public: ['सबको दिखाएँ', ''],
  app_str_hide_to_others: ['दूसरों से छिपाएँ', ''],
  app_str_view_image: ['चित्र देखें', ''],
  app_str_view_pdf: ['पीडीएफ़ देखें', ''],

  // Adding documents
  app_str_new_doc: ['नया दस्तावेज़', ''],
  app_str_doc: ['दस्ता.', ''],
  app_str_doc_front_image: ['सामने का चित्र', ''],
  app_str_doc_back_image: ['फ़ाइल', ''],
  app_str_document_name: ['दस्तावेज़ का नाम', ''],
  app_str_type_here_document_name: ['दस्तावेज़ का नाम यहाँ लिखें', ''],
  app_str_cover_photo: ['कवर फ़ोटो', ''],
  app_str_choose_cover: ['फ़ोटो चुनें', ''],
  app_str_please_upload_cover_photo: ['कृपया कवर फ़ोटो जोड़ें।', ''],
  app_str_upload_file: ['फ़ाइल अपलोड करें', ''],
  app_please_upload_file: ['कृपया फ़ाइल जोड़ें।', ''],
  app_str_file_not_selected: ['कोई फ़ाइल नहीं चुनी गई', ''],
  app_str_remove_file: ['फ़ाइल हटाएँ', ''],
  app_select_expiry_date: ['समाप्ति तिथि चुनें', ''],
  app_str_show_to_others: ['दूसरों को दिखाएँ?', ''],
  app_str_submit_document: ['दस्तावेज़ जोड़ें', ''],
  app_str_document_exit: ['आपने यह दस्तावेज़ अभी अपलोड नहीं किया है। क्या आप वाकई बाहर जाना चाहते हैं?', ''],

  // Looking at files
  app_str_loading_pdf: ['पीडीएफ़ लोड हो रहा है...', ''],
  app_str_loading_image: ['चित्र लोड हो रहा है...', ''],
  app_str_file_not_shown_here: ['यह फ़ाइल यहाँ नहीं दिखाई जा सकती।', ''],
  app_str_open_elsewhere: ['किसी दूसरे ऐप से खोलें', ''],
  app_str_pdf_page: ['{count} में से पृष्ठ {page}', ''],
};
