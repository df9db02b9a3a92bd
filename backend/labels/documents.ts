import type { Labels } from '.';

export const labels: Labels = {
  app_str_document: ['Document', 'दस्तावेज़'],
  app_str_documents_hint: ['Files to read and keep appear here', 'पढ़ने और रखने की फ़ाइलें यहाँ दिखेंगी'],
  app_str_joining_template_hint: [
    'The picture for new members’ cards appears here',
    'नए सदस्यों के कार्ड के पीछे का चित्र यहाँ दिखेगा',
  ],
  app_str_upload_document_hint: ['Documents that you add appear here', 'आपके जोड़े हुए दस्तावेज़ यहाँ दिखेंगे'],
  app_str_document_members_only: [
    'Only members of the group can see this document.',
    'यह दस्तावेज़ केवल समूह के सदस्य देख सकते हैं।',
  ],
  app_str_show_to_public: ['Show to public', 'सबको दिखाएँ'],
  app_str_hide_to_others: ['Hide to others', 'दूसरों से छिपाएँ'],
  app_str_view_image: ['View Image', 'चित्र देखें'],
  app_str_view_pdf: ['View PDF', 'पीडीएफ़ देखें'],

  // Adding documents
  app_str_new_doc: ['New Doc', 'नया दस्तावेज़'],
  app_str_doc: ['Doc', 'दस्ता.'],
  app_str_doc_front_image: ['Front Image', 'सामने का चित्र'],
  app_str_doc_back_image: ['Back Image', 'फ़ाइल'],
  app_str_document_name: ['Document Name', 'दस्तावेज़ का नाम'],
  app_str_type_here_document_name: ['Type here document name', 'दस्तावेज़ का नाम यहाँ लिखें'],
  app_str_cover_photo: ['Cover photo', 'कवर फ़ोटो'],
  app_str_choose_cover: ['Choose photo', 'फ़ोटो चुनें'],
  app_str_please_upload_cover_photo: ['Please upload cover photo.', 'कृपया कवर फ़ोटो जोड़ें।'],
  app_str_upload_file: ['Upload File', 'फ़ाइल अपलोड करें'],
  app_please_upload_file: ['Please upload file.', 'कृपया फ़ाइल जोड़ें।'],
  app_str_file_not_selected: ['File not selected', 'कोई फ़ाइल नहीं चुनी गई'],
  app_str_remove_file: ['Remove file', 'फ़ाइल हटाएँ'],
  app_select_expiry_date: ['Select expiry date', 'समाप्ति तिथि चुनें'],
  app_str_show_to_others: ['Show to others ?', 'दूसरों को दिखाएँ?'],
  app_str_submit_document: ['Submit Document', 'दस्तावेज़ जोड़ें'],
  app_str_document_exit: [
    'You are not uploaded current document. Are you sure you want to exit ?',
    'आपने यह दस्तावेज़ अभी अपलोड नहीं किया है। क्या आप वाकई बाहर जाना चाहते हैं?',
  ],

  // Looking at files
  app_str_loading_pdf: ['Loading pdf...', 'पीडीएफ़ लोड हो रहा है...'],
  app_str_loading_image: ['Loading image...', 'चित्र लोड हो रहा है...'],
  app_str_file_not_shown_here: ['This file can’t be shown here.', 'यह फ़ाइल यहाँ नहीं दिखाई जा सकती।'],
  app_str_open_elsewhere: ['Open with another app', 'किसी दूसरे ऐप से खोलें'],
  app_str_pdf_page: ['Page {page} of {count}', '{count} में से पृष्ठ {page}'],
};
