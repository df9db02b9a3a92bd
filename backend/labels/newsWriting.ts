import type { Labels } from '.';

export const labels: Labels = {
  app_str_is_breaking_news: ['ताज़ा ख़बर है?', ''],
  app_str_news_publish_soon: [
    'एडमिन की मंज़ूरी के बाद आपका समाचार जल्द प्रकाशित होगा और आपको सूचना भी मिलेगी।',
    '',
    'Your news will publish soon after approval from admin and you will get notification as well.',
  ],
  app_str_news_back_to_draft: [
    'जब तक यह समाचार ड्राफ़्ट है, सदस्य इसे नहीं देख पाएँगे।',
    '',
    'Members can’t see this article while it is a draft.',
  ],

  // Buttons and menus of the editor
  app_str_editor_formats: ['शैली', ''],
  app_str_editor_paragraph: ['अनुच्छेद', ''],
  app_str_editor_quote: ['उद्धरण', ''],
  app_str_editor_heading: ['शीर्षक', ''],
  app_str_editor_font: ['फ़ॉन्ट', ''],
  app_str_editor_default: ['सामान्य', ''],
  app_str_editor_size: ['आकार', ''],
  app_str_editor_bold: ['मोटा', ''],
  app_str_editor_italic: ['तिरछा', ''],
  app_str_editor_underline: ['रेखांकित', ''],
  app_str_editor_strike: ['कटा हुआ', ''],
  app_str_editor_superscript: ['ऊपर लिखा', ''],
  app_str_editor_subscript: ['नीचे लिखा', ''],
  app_str_editor_text_colour: ['अक्षरों का रंग', ''],
  app_str_editor_highlight: ['पीछे का रंग', ''],
  app_str_editor_bullets: ['बिंदुओं की सूची', ''],
  app_str_editor_numbers: ['अंकों की सूची', ''],
  app_str_editor_align: ['पंक्तियाँ कहाँ', ''],
  app_str_editor_align_left: ['बाएँ', ''],
  app_str_editor_align_centre: ['बीच में', ''],
  app_str_editor_align_right: ['दाएँ', ''],
  app_str_editor_align_justify: ['दोनों ओर', ''],
  app_str_editor_indent: ['अंदर खिसकाएँ', ''],
  app_str_editor_outdent: ['बाहर खिसकाएँ', ''],
  app_str_editor_more: ['विकल्प', ''],
  app_str_editor_link: ['लिंक', ''],
  app_str_editor_picture: ['तस्वीर', ''],
};
